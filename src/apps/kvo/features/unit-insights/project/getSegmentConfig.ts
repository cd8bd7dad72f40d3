import { ActionLabel, SegmentActions } from '../../../base/analytics/listingEvents'
import { ModalType } from '../unit-type/ModalType'

/** Returns the names for the analytics event that is sent when a list opens. */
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
