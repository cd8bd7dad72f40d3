import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'

const { standard } = referenceData.productCodes

/** Returns the cost of reactivating expired listings in bulk, which makes them standard listings. */
export const reactivationCost = (listings: readonly Listing[]): number =>
  listings.reduce(
    (sum, { upgrade }) => sum + (upgrade?.find(({ productCode }) => productCode === standard)?.cost ?? 0),
    0
  )
