import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'

const { online, expired } = referenceData.statusCodes

/** What decides how attributes of a listing are drawn. */
export const standingOf = ({ status, isAutoUpgrade }: Listing) => ({
  isOnline: status?.code === online,
  isExpired: status?.code === expired,
  isAutoUpgrade
})
