import { useStore } from '../../../stores/StoreProvider'
import { useSingleValue } from './useSingleValue'

/** Returns the status of the listing's campaign, if it has one. Must be called in an observer. */
export function useCampaignStatus(listingId: number | string) {
  const store = useStore()
  return useSingleValue(() => store.promotedListingService.selectedCampaignsStatusById[listingId], [store, listingId])
}
