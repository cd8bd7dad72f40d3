import { ActionLabel, SegmentActions } from '../../../base/analytics/listingEvents'
import { ModalType } from '../unit-type/ModalType'

/** What the analytics call the list that is opened. */
export const getSegmentConfig = (type: ModalType) =>
  type === ModalType.BedBath
    ? {
        showLabel: ActionLabel.ProjectInsightsEditUnitClick,
        showActionLabel: SegmentActions.ProjectInsightsEditUnitClick
      }
    : {
        showLabel: ActionLabel.ProjectInsightsEditTransactionTypeClick,
        showActionLabel: SegmentActions.ProjectInsightsEditTransactionTypeClick
      }
