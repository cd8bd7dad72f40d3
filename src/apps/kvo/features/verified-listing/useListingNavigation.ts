import { useNavigation } from '@react-navigation/native'
import { editListingsV3 } from '../../base/addresses/pageUrls'
import { ListingVersion } from '../../base/constants/listingCard'
import { EDIT_LISTING, EDIT_LISTING_LOCATION, WEB_VIEW } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import type { ListingId } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'

/** Returns a function that opens the listing in the listing editor that it was created with. */
export function useListingNavigation({ listingId }: { listingId: ListingId }) {
  const { listings, features, appState } = useStore()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()

  const navigateToEditListing = () => {
    const listing = listings.getListingById(listingId)
    if (!listing) return
    if (listing.version !== ListingVersion.V3 && features.data['lcv2-sunset-app'] !== true) {
      navigation.navigate(EDIT_LISTING, { route: EDIT_LISTING_LOCATION, listing })
      return
    }
    const editor = editListingsV3(appState.locale)
    if (!editor) return
    const headerTitle = formatMessage({ id: 'ad_product.edit_listing' })
    navigation.navigate(WEB_VIEW, { uri: `${editor}/${listing.id}`, headerTitle, pullToRefreshDisabled: true })
  }
  return { navigateToEditListing }
}
