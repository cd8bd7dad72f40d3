import { useEffect } from 'react'
import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import type { SimilarListingsRequest, SimilarListingsResponse } from '../data/records'

/** Loads listings similar to the selected unit, and reloads them after each new selection. */
export function useSimilarListings(): SimilarListingsResponse {
  const { unitInsightsData: store } = useStore()
  const { selectionVersion, similarListings } = store

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store clears the listings after each selection
  useEffect(() => {
    const { projectDetails, intentType, unitBedrooms: bedrooms, unitAreaSqft: areaSqft } = store
    const { locale } = store.appStateStore
    if (!projectDetails || !intentType) return
    const data: SimilarListingsRequest = {
      projectId: String(projectDetails.property_id),
      listingType: intentType === IntentType.Sale ? 'SALE' : 'RENT',
      bedrooms,
      areaSqft
    }
    void store.load({
      piece: 'similarListings',
      send: () =>
        NetworkService.post<SimilarListingsResponse>(
          `/listing-insights/find-similar-listings?region=${COUNTRY}&locale=${locale}`,
          { data },
          null,
          agentInsightsUrl(locale),
          'v1'
        ),
      write: ({ listings, resolutionLevel, count }) =>
        store.setSimilarListings(listings ?? [], resolutionLevel, count ?? 0)
    })
  }, [store, selectionVersion])
  return similarListings
}
