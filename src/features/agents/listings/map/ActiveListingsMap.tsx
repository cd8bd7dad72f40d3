import type { ListingCard } from '@core/agent-profile/ListingCard'
import { succeededOr } from '@core/results/Result'
import { openExternally } from '@platform/outsideLinks'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { getSelectedRegionFromCode } from '../../parts/regions'
import {
  getListingDetailsActionAtom,
  getListingDetailsResultAtom,
  resetListingDetailsAtom
} from '../../state/profileAtoms'
import { regionBaseUrlAtom } from '../../state/regionBaseUrlAtom'
import {
  activeListingClustersActionAtom,
  activeListingsActionAtom,
  clustersAtom,
  forgetGatheredAtom,
  gatheredResultAtom,
  gatherListingsAtom,
  leaveLargeMapAtom
} from '../activeListingsAtoms'
import { ActiveListingsFullMap } from './ActiveListingsFullMap'
import { toListingCard } from './toListingCard'

const everywhere = { id: '', code: '' }

export function ActiveListingsMap() {
  const clusters = useAtomValue(clustersAtom)
  const regionBaseUrl = useAtomValue(regionBaseUrlAtom)
  const [{ regionCode }, showClusters] = useAtom(activeListingClustersActionAtom)
  const showListings = useSetAtom(activeListingsActionAtom)
  const leave = useSetAtom(leaveLargeMapAtom)
  const fetchDetails = useSetAtom(getListingDetailsActionAtom)
  const forgetDetails = useSetAtom(resetListingDetailsAtom)
  const details = succeededOr(useAtomValue(getListingDetailsResultAtom), undefined)
  const [selectedListing, setSelectedListing] = useState<ListingCard>()
  const gathered = succeededOr(useAtomValue(gatheredResultAtom), undefined)
  const gather = useSetAtom(gatherListingsAtom)
  const forgetGathered = useSetAtom(forgetGatheredAtom)

  useEffect(() => {
    if (details) setSelectedListing(toListingCard(details))
  }, [details])

  // Also drop requests that are still running. Their responses would open the card again.
  const closeCard = () => {
    forgetDetails()
    forgetGathered()
    setSelectedListing(undefined)
  }
  useEffect(() => () => leave(), [leave])

  return (
    <ActiveListingsFullMap
      clusters={clusters}
      activeRegion={getSelectedRegionFromCode(regionCode) ?? everywhere}
      selectedListing={selectedListing}
      gatheredListings={gathered?.length ? gathered : undefined}
      onMapReady={showClusters}
      onRegionChange={query => {
        showClusters(query)
        showListings(query)
        closeCard()
      }}
      onMarkerPress={listingId => {
        forgetGathered()
        fetchDetails({ listingId })
      }}
      onGroupPress={group => {
        closeCard()
        gather(group)
      }}
      onActiveListingPress={listingId => void openExternally(`${regionBaseUrl}/listing/${listingId}`)}
      onActiveListingClose={closeCard}
    />
  )
}
