import type { ListingCard } from '@core/agent-profile/ListingCard'
import { succeededOr } from '@core/results/Result'
import { openOutside } from '@platform/outsideLinks'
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

  useEffect(() => {
    if (details) setSelectedListing(toListingCard(details))
  }, [details])

  // A late answer would bring the card back.
  const closeCard = () => {
    forgetDetails()
    setSelectedListing(undefined)
  }
  useEffect(() => () => leave(), [leave])

  return (
    <ActiveListingsFullMap
      clusters={clusters}
      activeRegion={getSelectedRegionFromCode(regionCode) ?? everywhere}
      selectedListing={selectedListing}
      onMapReady={showClusters}
      onRegionChange={query => {
        showClusters(query)
        showListings(query)
        closeCard()
      }}
      onMarkerPress={listingId => fetchDetails({ listingId })}
      onActiveListingPress={() => {
        if (selectedListing) void openOutside(`${regionBaseUrl}/listing/${selectedListing.id}`)
      }}
      onActiveListingClose={closeCard}
    />
  )
}
