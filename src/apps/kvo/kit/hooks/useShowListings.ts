import { ListingStatusCodes } from '../../base/constants/listings'
import { LIST } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import { useStore } from '../../stores/StoreProvider'
import { openURL } from '../links/openURL'

const { Past } = ListingStatusCodes

/**
 * Returns a function that opens the list of the agent's listings with the given status, in the app or on a web page.
 * `keepsFilters` only has an effect if the list already shows this status.
 */
export function useShowListings() {
  const { listingManagementWebview, listings } = useStore()
  return (status: string, keepsFilters = false) => {
    listingManagementWebview.setListingFilters({ listingStatus: status })
    const shown = Past.split(',').includes(status) ? Past : status
    if (keepsFilters && listings.displayedListingsCode === shown) NavigationService.navigate(LIST)
    else openURL(LIST, { queryParams: { status_code: shown } })
  }
}
