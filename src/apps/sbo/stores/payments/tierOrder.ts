import { isPublishedByPurchase, purchaseOf } from '../../base/quotes/purchaseOf'
import type { TierOption } from '../../base/quotes/Quote'
import { QuotesHelper } from '../../base/quotes/QuotesHelper'
import type { Listing } from '../listings/Listing'
import type { Order } from './orders'

interface TierOrder {
  order: Order
  /** Analytics parameters with the spent credits. */
  credit: Record<string, unknown>
}

/** Returns the order that gives the listing the selected tier. Undefined if the listing can't have that tier. */
export function tierOrder(
  listing: Listing,
  items: readonly TierOption[],
  isAutoUpgrade: boolean
): TierOrder | undefined {
  const selectedOption = items.find(({ selected }) => selected)
  const purchase = purchaseOf(selectedOption, listing)
  if (!selectedOption || !purchase) return undefined
  const { quoteIds, paysForListing } = purchase
  const { productCode } = selectedOption
  const credit = QuotesHelper.getUpgradeCostForGa(quoteIds.length > 0 ? { items, consumeListing: paysForListing } : {})
  if (isPublishedByPurchase(listing)) {
    const quotes = { channelCode: listing.channel?.code ?? 0, quoteIds }
    return { order: { action: 'publish', productCode, input: { id: listing.id, quotes, isAutoUpgrade } }, credit }
  }
  const input = { id: listing.id, isAutoUpgrade, ...(quoteIds.length > 0 && { quoteIds }) }
  return { order: { action: 'upgrade', productCode, input }, credit }
}
