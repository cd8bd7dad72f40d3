import { featuredQuotesOf } from '../../../base/quotes/bulkQuotes'
import type { Listing } from '../../../stores/listings/Listing'

type Balance = number | null | undefined

const subtract = (balance: Balance, deducted: number) => (typeof balance === 'number' ? balance - deducted : undefined)

/**
 * Returns the featured credits and listing credits that it costs to feature the listings for `duration` days, and the
 * remaining balances. A balance is undefined if no quote contains it. With `isCreditFlattening`, both costs are
 * deducted from the same balance.
 */
export function getUpgrade(listings: readonly Listing[], duration: number, isCreditFlattening?: boolean | null) {
  let totalDeduction = 0
  let totalDeductionListing = 0
  let balance: Balance
  let listingBalance: Balance
  for (const listing of listings) {
    const { feature, standard } = featuredQuotesOf(listing, duration)
    totalDeduction += feature?.cost ?? 0
    totalDeductionListing += standard?.cost ?? 0
    balance = feature?.remaining ?? balance
    listingBalance = standard?.remaining ?? listingBalance
  }
  const both = totalDeduction + totalDeductionListing
  return {
    totalDeduction,
    totalDeductionListing,
    remaining: subtract(balance, isCreditFlattening ? both : totalDeduction),
    remainingListing: isCreditFlattening ? subtract(balance, both) : subtract(listingBalance, totalDeductionListing)
  }
}

/** Returns the duration in days that a promotion sets for all listings. Undefined if they don't all get the same. */
export function promotionFor(listings: readonly Listing[], duration: number): number | undefined {
  const durations = listings.map(listing => {
    const { feature } = featuredQuotesOf(listing, duration)
    return feature?.isPromo ? feature.productDuration : undefined
  })
  const [first] = durations
  return first && durations.every(each => each === first) ? first : undefined
}
