import { useStore } from '../../stores/StoreProvider'

/** Returns the listing whose performance is shown, once it has loaded. The component has to be an observer. */
export function useShownListing() {
  const { listings, listingPerformanceInsightsService: service } = useStore()
  return listings.getListingById(service.data.listingId)
}
