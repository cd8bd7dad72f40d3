import { ActionLabel, SegmentActions } from '../../../base/analytics/listingEvents'
import { ModalType } from '../unit-type/ModalType'

/** Returns the analytics names for opening a list. */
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
