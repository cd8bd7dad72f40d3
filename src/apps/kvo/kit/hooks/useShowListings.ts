import { ListingStatusCodes } from '../../base/constants/listings'
import { LIST } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import { useStore } from '../../stores/StoreProvider'
import { openURL } from '../links/openURL'

const { Past } = ListingStatusCodes

/**
 * Shows the agent's listings at a status, whether the app lists them or a page does. A list that is there already keeps
 * its filters for an agent who comes back to it.
 */
export function useShowListings() {
  const { listingManagementWebview, listings } = useStore()
  return (status: string, isBack = false) => {
    listingManagementWebview.setListingFilters({ listingStatus: status })
    const shown = Past.split(',').includes(status) ? Past : status
    if (isBack && listings.displayedListingsCode === shown) NavigationService.navigate(LIST)
    else openURL(LIST, { queryParams: { status_code: shown } })
  }
}
