import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'

const { online, expired } = referenceData.statusCodes

/** Returns the listing's status as props for `TwoColumnList`. */
export const statusPropsOf = ({ status, isAutoUpgrade }: Listing) => ({
  isOnline: status?.code === online,
  isExpired: status?.code === expired,
  isAutoUpgrade
})
