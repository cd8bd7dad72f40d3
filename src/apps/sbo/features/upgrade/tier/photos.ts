import { referenceData } from '../../../base/codes/referenceData'
import type { Purchase } from '../../../base/quotes/purchaseOf'
import type { TierOption } from '../../../base/quotes/Quote'
import type { Listing } from '../../../stores/listings/Listing'

const { premium, premiumPlus } = referenceData.productCodes
const PHOTOS_OF_PREMIUM = 5

export const isPremium = ({ productCode }: Pick<TierOption, 'productCode'>): boolean =>
  productCode === premium || productCode === premiumPlus

/** Whether the listing has the photos that a premium one needs. */
export const hasPremiumPhotos = ({ images }: Pick<Listing, 'images'>): boolean =>
  (images?.length ?? 0) >= PHOTOS_OF_PREMIUM

/** A listing that comes back in its own tier needs no more photos than it has. */
export const lacksPhotos = (option: TierOption, purchase: Purchase | undefined, hasEnoughPhotos: boolean): boolean =>
  isPremium(option) && !hasEnoughPhotos && Boolean(purchase?.quoteIds.length)
