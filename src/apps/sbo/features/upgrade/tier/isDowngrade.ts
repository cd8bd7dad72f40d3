import { referenceData } from '../../../base/codes/referenceData'
import { isPublishedByPurchase, type PricedListing } from '../../../base/quotes/purchaseOf'

const { featured, standard } = referenceData.productCodes

/** Returns whether the tier would downgrade a featured listing to standard, which would lose the paid days. */
export const isDowngrade = (productCode: number, listing: PricedListing): boolean =>
  productCode === standard && listing.listingProduct?.code === featured && !isPublishedByPurchase(listing)
