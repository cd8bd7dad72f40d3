import { bestEffort } from '@core/network/bestEffort'
import { useEffect, useState } from 'react'
import { FeaturedAgentTabKeys } from '../../../../stores/featured-agent/keys'
import type { Listing } from '../../../../stores/listings/Listing'
import { useStore } from '../../../../stores/StoreProvider'
import type { RankType } from '../propertyTypes'
import { getPropertyId, useIsSlotSold } from '../useRankFA'

/** Loads the featured-agent slots for the listing's property and for nearby stations. */
export function useSlots(listing: Listing, type: RankType) {
  const { balanceCredit, featuredAgent, features } = useStore()
  const isSold = useIsSlotSold()
  const property = isSold ? getPropertyId(type, listing) : ''
  const hasStations = isSold && features.data['mrt-featured-agent'] !== false
  const stations = hasStations ? (listing.pointOfInterest?.mrt ?? []).map(({ id }) => id).join() : ''
  const [attempt, setAttempt] = useState(0)
  const requestKey = `${property} ${stations} ${attempt}`
  const [result, setResult] = useState<{ requestKey: string; hasFailed: boolean }>()
  useEffect(() => {
    let isCurrent = true
    void Promise.all([
      property === '' || featuredAgent.fetchListingSlots(type, [property]),
      stations === '' || featuredAgent.fetchListingSlots(FeaturedAgentTabKeys.Transit, stations.split(',')),
      // Ignore failures to load the balance, because the payment checks it, too.
      isSold && !balanceCredit.prime && bestEffort(balanceCredit.fetchCreditInfo())
    ]).then(
      ([hasProperty, hasAllStations]) =>
        isCurrent && setResult({ requestKey, hasFailed: !hasProperty || !hasAllStations })
    )
    return () => {
      isCurrent = false
    }
  }, [balanceCredit, featuredAgent, isSold, type, property, stations, requestKey])
  const isReady = result?.requestKey === requestKey
  return { isReady, hasFailed: isReady && result.hasFailed, retry: () => setAttempt(attempt + 1) }
}
