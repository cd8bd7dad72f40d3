import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'

const { standard } = referenceData.productCodes

/** What expired listings take that come back together, as standard ones. */
export const reactivationCost = (listings: readonly Listing[]): number =>
  listings.reduce(
    (sum, { upgrade }) => sum + (upgrade?.find(({ productCode }) => productCode === standard)?.cost ?? 0),
    0
  )
