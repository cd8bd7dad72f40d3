import type { Listing, ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { isVLExpiringSoon } from './expiry'
import {
  ApiStatusToInternalStatusMapping,
  type VerifiedListingApiStatus,
  VerifiedListingStatus
} from './VerifiedListingStatus'

type VerificationFields = Pick<Listing, 'verificationStatus' | 'verificationExpiryDate' | 'isVerified'>

export function statusOf({
  verificationStatus,
  verificationExpiryDate,
  isVerified
}: VerificationFields): VerifiedListingStatus | undefined {
  const status = ApiStatusToInternalStatusMapping[verificationStatus as VerifiedListingApiStatus]
  if (status === VerifiedListingStatus.Verified && verificationExpiryDate && isVLExpiringSoon(verificationExpiryDate)) {
    return VerifiedListingStatus.ExpiringSoon
  }
  return status === VerifiedListingStatus.Renew && !isVerified ? VerifiedListingStatus.InReview : status
}

/** Returns a listing's verification status, or undefined if the listing isn't loaded. Must be called in an observer. */
export function useVLStatus({ listingId }: { listingId: ListingId }): VerifiedListingStatus | undefined {
  return statusOf(useStore().listings.getListingById(listingId) ?? {})
}
