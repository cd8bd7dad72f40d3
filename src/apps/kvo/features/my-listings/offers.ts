// What other features use of the agent's listings.

export type { ActedOn } from './actions/useActionTools'
export { type ListingActions, useListingActions } from './actions/useListingActions'
export { Amenities } from './card/Amenities'
export { AmenitiesType } from './card/AmenitiesType'
export { Dot } from './card/Dot'
export { ListCardHeader } from './card/ListCardHeader'
export { ListingSheets } from './list/ListingSheets'
export { ListPlaceholder } from './list/ListPlaceholder'
export { LISTING_RANK_TIMEOUT, refreshRanksLater } from './rank/refreshRanksLater'
export { calculateMD5Checksum } from './verification/calculateMD5Checksum'
export { EXPIRING_SOON_THRESHOLD_DAYS, getVLStatusText, isVLExpiringSoon } from './verification/expiry'
export type { FileInfo } from './verification/fileInfo'
export { useFilePicker } from './verification/useFilePicker'
export { DocumentStatus, useFileUpload } from './verification/useFileUpload'
export { useVLInfo } from './verification/useVLInfo'
export { useVLStatus } from './verification/useVLStatus'
export {
  ApiStatusToInternalStatusMapping,
  VerifiedListingApiStatus,
  VerifiedListingStatus
} from './verification/VerifiedListingStatus'
export { VL_AUTOMATION_IDS, vlBadgeConfig } from './verification/vlBadgeConfig'
