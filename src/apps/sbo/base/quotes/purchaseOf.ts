import { referenceData } from '../codes/referenceData'
import { DateFormatter, type DateLike } from '../formats/DateFormatter'
import type { TierOption } from './Quote'

const { statusCodes, productCodes } = referenceData

export interface PricedListing {
  status?: { code?: number | null } | null
  listingProduct?: { code?: number | null } | null
  expiryDate?: DateLike
}

export interface Purchase {
  /** IDs of the quotes to buy, in the order in which they are sent. Empty if the change is free. */
  quoteIds: string[]
  /** In featured credits. */
  cost: number
  /** In listing credits. */
  listingCost: number
  /** Whether the purchase also pays for publishing or extending the listing. */
  paysForListing: boolean
}

/** Whether buying a tier also publishes the listing. This is the case for drafts and expired listings. */
export const isPublishedByPurchase = ({ status }: PricedListing): boolean =>
  status?.code === statusCodes.draft || status?.code === statusCodes.expired

/**
 * Returns what the selected option costs for this listing. Undefined if the listing already has the tier, or if there
 * is no quote for publishing or extending the listing.
 */
export function purchaseOf(option: TierOption | undefined, listing: PricedListing): Purchase | undefined {
  if (!option) return undefined
  const { productCode, quoteId, cost, listingCost, listingQuoteId } = option
  if (!isPublishedByPurchase(listing) && productCode === listing.listingProduct?.code) {
    if (listing.status?.code !== statusCodes.offline) return undefined
    return { quoteIds: [], cost: 0, listingCost: 0, paysForListing: false }
  }
  if (productCode === productCodes.standard) {
    return { quoteIds: [quoteId], cost: 0, listingCost: cost, paysForListing: true }
  }
  const lastsLonger = DateFormatter.productWithListingDate(listing.expiryDate, [{ ...option, selected: true }])
  if (!isPublishedByPurchase(listing) && !lastsLonger) {
    return { quoteIds: [quoteId], cost, listingCost: 0, paysForListing: false }
  }
  if (!listingQuoteId || listingCost === undefined) return undefined
  return { quoteIds: [listingQuoteId, quoteId], cost, listingCost, paysForListing: true }
}

export interface Deduction extends Purchase {
  /** Remaining featured credits. With `isCreditFlattening`, the remaining ad credits. */
  balance?: number
  /** Remaining listing credits. With `isCreditFlattening`, the same as `balance`. */
  listingBalance?: number
  /** Whether the balances are sufficient. Unknown balances count as sufficient. */
  isCovered: boolean
}

const subtract = (balance: number | null | undefined, cost: number) =>
  typeof balance === 'number' ? balance - cost : undefined

/** Returns an option's cost and the remaining credits. With `isCreditFlattening`, ad credits pay for everything. */
export function deductionOf(
  option: TierOption | undefined,
  listing: PricedListing,
  isCreditFlattening?: boolean | null
): Deduction | undefined {
  const purchase = purchaseOf(option, listing)
  if (!option || !purchase) return undefined
  const { cost, listingCost } = purchase
  const isStandard = option.productCode === productCodes.standard
  const listingRemaining = option.listingRemaining ?? (isStandard ? option.remaining : undefined)
  const both = subtract(isStandard ? listingRemaining : option.remaining, cost + listingCost)
  const balance = isCreditFlattening ? both : isStandard ? undefined : subtract(option.remaining, cost)
  const listingBalance = isCreditFlattening ? both : subtract(listingRemaining, listingCost)
  const isCovered = (cost === 0 || (balance ?? 0) >= 0) && (listingCost === 0 || (listingBalance ?? 0) >= 0)
  return { ...purchase, balance, listingBalance, isCovered }
}
