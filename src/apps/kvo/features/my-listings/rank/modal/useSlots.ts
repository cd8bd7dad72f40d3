import { useEffect, useState } from 'react'
import { FeaturedAgentTabKeys } from '../../../../stores/featured-agent/keys'
import type { Listing } from '../../../../stores/listings/Listing'
import { useStore } from '../../../../stores/StoreProvider'
import type { RankType } from '../propertyTypes'
import { getPropertyId, useIsSlotSold } from '../useRankFA'

/** Reads the slots of the listing's property and of the stations nearby. Tells when they are there. */
export function useSlots(listing: Listing, type: RankType): boolean {
  const { balanceCredit, featuredAgent, features } = useStore()
  const isSold = useIsSlotSold()
  const property = isSold ? getPropertyId(type, listing) : ''
  const hasStations = isSold && features.data['mrt-featured-agent'] === true
  const stations = hasStations ? (listing.pointOfInterest?.mrt ?? []).map(({ id }) => id).join() : ''
  const asked = `${property} ${stations}`
  const [read, setRead] = useState<string>()
  useEffect(() => {
    let isWanted = true
    const requests = [
      property && featuredAgent.fetchListingSlots(type, [property]),
      stations && featuredAgent.fetchListingSlots(FeaturedAgentTabKeys.Transit, stations.split(',')),
      !balanceCredit.prime && isSold && balanceCredit.fetchCreditInfo()
    ]
    void Promise.all(requests).then(() => isWanted && setRead(asked))
    return () => {
      isWanted = false
    }
  }, [balanceCredit, featuredAgent, isSold, type, property, stations, asked])
  return read === asked
}
