import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'

const { online, expired } = referenceData.statusCodes

/** Returns the props by which `TwoColumnList` decides what to show. */
export const statusPropsOf = ({ status, isAutoUpgrade }: Listing) => ({
  isOnline: status?.code === online,
  isExpired: status?.code === expired,
  isAutoUpgrade
})
