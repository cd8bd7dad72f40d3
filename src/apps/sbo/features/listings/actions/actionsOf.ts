import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'

const { statusCodes, productCodes } = referenceData

export const isPremiumTier = ({ listingProduct }: Listing): boolean =>
  listingProduct?.code === productCodes.premium || listingProduct?.code === productCodes.premiumPlus

export type CardAction = 'readvertise' | 'upgrade' | 'reactivate'

/** What the agent can do with the listing from its card. */
export function actionsOf(listing: Listing): CardAction[] {
  const { status, isDegraded, requestorListingPermission: may } = listing
  switch (status?.code) {
    case statusCodes.online: {
      if (isDegraded || isPremiumTier(listing)) return []
      return [may?.canReAdvertiseListing && 'readvertise', may?.canUpgradeListing && 'upgrade'].filter(
        (action): action is CardAction => Boolean(action)
      )
    }
    case statusCodes.offline:
    case statusCodes.expired:
      return may?.canPublishListing ? ['reactivate'] : []
    default:
      return []
  }
}
