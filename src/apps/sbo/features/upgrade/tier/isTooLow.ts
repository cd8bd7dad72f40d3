import { referenceData } from '../../../base/codes/referenceData'
import { isPublished, type PricedListing } from '../../../base/quotes/purchaseOf'

const { featured, standard } = referenceData.productCodes

/** A featured listing does not become a standard one before its time: the days that were paid would be lost. */
export const isTooLow = (productCode: number, listing: PricedListing): boolean =>
  productCode === standard && listing.listingProduct?.code === featured && !isPublished(listing)
