import { LISTING_RANK_CREDIT_CONSUMED } from '../../../base/analytics/listingEvents'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import type { ListingId } from '../../../stores/listings/Listing'
import type { Rank } from '../../../stores/listings/ListingState'

interface CreditConsumption {
  listingId: ListingId
  rankData: Rank | undefined
  type: 'Ad Credit' | 'Prime Credit'
  product: string | undefined
  cost: number
}

/** Returns a function that tracks the credits that an agent spends to improve a listing's rank. */
export function useCreditConsumed() {
  const { listingRankAnalytics } = useAnalytics()
  return ({ listingId, rankData, type, product, cost }: CreditConsumption) =>
    listingRankAnalytics.sendAnalytics(LISTING_RANK_CREDIT_CONSUMED, {
      listing_id: listingId,
      listing_rank: rankData?.rank,
      total_rank: rankData?.total,
      credit_type: type,
      credit_product: product,
      credit_cost: cost
    })
}
