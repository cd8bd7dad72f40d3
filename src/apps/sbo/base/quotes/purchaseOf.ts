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
  /** In the order in which they are sent. Nothing is sent for what costs nothing. */
  quoteIds: string[]
  /** In featured credits. */
  cost: number
  /** In listing credits. */
  listingCost: number
  /** The listing itself is paid for: it is published, or lasts longer. */
  takesListing: boolean
}

/** Draft and expired listings are published; all others are upgraded. */
export const isPublished = ({ status }: PricedListing): boolean =>
  status?.code === statusCodes.draft || status?.code === statusCodes.expired

/**
 * What the choice takes for this listing. Nothing when it cannot be bought: the listing has it already, or the listing
 * itself has no price.
 */
export function purchaseOf(option: TierOption | undefined, listing: PricedListing): Purchase | undefined {
  if (!option) return undefined
  const { productCode, quoteId, cost, listingCost, listingQuoteId } = option
  if (!isPublished(listing) && productCode === listing.listingProduct?.code) {
    if (listing.status?.code !== statusCodes.offline) return undefined
    return { quoteIds: [], cost: 0, listingCost: 0, takesListing: false }
  }
  if (productCode === productCodes.standard) {
    return { quoteIds: [quoteId], cost: 0, listingCost: cost, takesListing: true }
  }
  const lastsLonger = DateFormatter.productWithListingDate(listing.expiryDate, [{ ...option, selected: true }])
  if (!isPublished(listing) && !lastsLonger) {
    return { quoteIds: [quoteId], cost, listingCost: 0, takesListing: false }
  }
  if (!listingQuoteId || listingCost === undefined) return undefined
  return { quoteIds: [listingQuoteId, quoteId], cost, listingCost, takesListing: true }
}

export interface Deduction extends Purchase {
  /** What is left of the featured credits, or of the ad credits where there are no others. */
  balance?: number
  /** What is left of the listing credits. The same number where there are only ad credits. */
  listingBalance?: number
  /** Whether the balances cover it. One that nobody knows does. */
  isCovered: boolean
}

const less = (balance: number | null | undefined, cost: number) =>
  typeof balance === 'number' ? balance - cost : undefined

/** What the choice takes, and what it leaves. With credit flattening all is paid with ad credits. */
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
  const both = less(isStandard ? listingRemaining : option.remaining, cost + listingCost)
  const balance = isCreditFlattening ? both : isStandard ? undefined : less(option.remaining, cost)
  const listingBalance = isCreditFlattening ? both : less(listingRemaining, listingCost)
  const isCovered = (cost === 0 || (balance ?? 0) >= 0) && (listingCost === 0 || (listingBalance ?? 0) >= 0)
  return { ...purchase, balance, listingBalance, isCovered }
}
