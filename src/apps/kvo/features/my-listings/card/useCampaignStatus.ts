import { useStore } from '../../../stores/StoreProvider'
import { useSingleValue } from './useSingleValue'

/** Of the listing's campaign, if it has one. For observers. */
export function useCampaignStatus(listingId: number | string) {
  const store = useStore()
  return useSingleValue(() => store.promotedListingService.selectedCampaignsStatusById[listingId], [store, listingId])
}
