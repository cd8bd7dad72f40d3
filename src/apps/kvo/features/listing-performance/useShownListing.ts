import { useStore } from '../../stores/StoreProvider'

/** The listing whose performance is open, once it is known. For observers. */
export function useShownListing() {
  const { listings, listingPerformanceInsightsService: service } = useStore()
  return listings.getListingById(service.data.listingId)
}
