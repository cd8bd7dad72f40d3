import { getFeaturedOrAdCreditLabel, getListingOrAdCreditLabel } from '../../base/quotes/creditLabels'
import type { Deduction } from '../../base/quotes/purchaseOf'
import { translate } from '../../base/texts/translate'
import type { Amount } from './summary/upgradeSummary'

/** Returns the cost of a selection for each kind of credits. Even a free selection has one entry. */
export function amountsOf(
  { cost, listingCost, balance, listingBalance }: Deduction,
  isCreditFlattening?: boolean | null
): Amount[] {
  const featuredOrAd = getFeaturedOrAdCreditLabel(isCreditFlattening)
  const listingOrAd = getListingOrAdCreditLabel(isCreditFlattening)
  const tier: Amount = {
    textOf: count => translate('featured_credit_template', { cost: count, featuredOrAd }),
    deducted: isCreditFlattening ? cost + listingCost : cost,
    balanceAfter: balance
  }
  const listing: Amount = {
    textOf: count => translate('listing_balance_template', { count, listingOrAd }),
    deducted: listingCost,
    balanceAfter: listingBalance
  }
  if (isCreditFlattening) return [tier]
  if (cost === 0) return [listingCost > 0 || balance === undefined ? listing : tier]
  return listingCost > 0 ? [tier, listing] : [tier]
}
