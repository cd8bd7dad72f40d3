import { useFaUtils } from '../../../kit/hooks/useFaUtils'
import { useAdProductsOptions } from '../../../kit/listing-actions/useAdProductsOptions'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing } from '../../../stores/listings/Listing'
import type { Rank } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { ACTIONS } from './constants'
import { getCreditProduct } from './credits'
import { refreshRanksLater } from './refreshRanksLater'
import { useCreditConsumed } from './useCreditConsumed'

interface Repost {
  item: Listing
  expectedCredit: number
  /** Rank that the agent saw before the repost, for analytics. */
  rankData: Rank | undefined
}

/** Reposts a listing to improve its rank. */
export function useRepost() {
  const store = useStore()
  const { repost } = useAdProductsOptions()
  const { fetchFaData } = useFaUtils()
  const trackCreditConsumption = useCreditConsumed()

  const handleRepost = ({ item, expectedCredit, rankData }: Repost) => {
    const origin = originOf('listing')
    const product = getCreditProduct(item, ACTIONS.REPOST)
    return repost({ listing: item, charge: expectedCredit, origin }, false, () => {
      trackCreditConsumption({ listingId: item.id, rankData, type: 'Ad Credit', product, cost: expectedCredit })
      refreshRanksLater(store)
      fetchFaData()
    })
  }
  return { handleRepost }
}
