import { referenceData } from '../../../base/codes/referenceData'
import type { Purchase } from '../../../base/quotes/purchaseOf'
import type { TierOption } from '../../../base/quotes/Quote'
import type { Listing } from '../../../stores/listings/Listing'

const { premium, premiumPlus } = referenceData.productCodes
const MIN_PREMIUM_PHOTOS = 5

export const isPremium = ({ productCode }: Pick<TierOption, 'productCode'>): boolean =>
  productCode === premium || productCode === premiumPlus

/** Returns whether the listing has enough photos for a premium tier. */
export const hasPremiumPhotos = ({ images }: Pick<Listing, 'images'>): boolean =>
  (images?.length ?? 0) >= MIN_PREMIUM_PHOTOS

/**
 * Returns whether the listing has too few photos to buy the tier. Always false for a free tier, which the listing
 * already had before it went offline.
 */
export const lacksPhotos = (option: TierOption, purchase: Purchase | undefined, hasEnoughPhotos: boolean): boolean =>
  isPremium(option) && !hasEnoughPhotos && Boolean(purchase?.quoteIds.length)
