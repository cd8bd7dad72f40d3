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
  const asked = `${property} ${stations} ${attempt}`
  const [read, setRead] = useState<{ asked: string; hasFailed: boolean }>()
  useEffect(() => {
    let isWanted = true
    void Promise.all([
      property === '' || featuredAgent.fetchListingSlots(type, [property]),
      stations === '' || featuredAgent.fetchListingSlots(FeaturedAgentTabKeys.Transit, stations.split(',')),
      // If the balance can't be loaded, the payment checks it.
      isSold && !balanceCredit.prime && bestEffort(balanceCredit.fetchCreditInfo())
    ]).then(
      ([hasProperty, hasAllStations]) => isWanted && setRead({ asked, hasFailed: !hasProperty || !hasAllStations })
    )
    return () => {
      isWanted = false
    }
  }, [balanceCredit, featuredAgent, isSold, type, property, stations, asked])
  const isReady = read?.asked === asked
  return { isReady, hasFailed: isReady && read.hasFailed, retry: () => setAttempt(attempt + 1) }
}
