import { useWindowDimensions } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import { getPrice } from '../../../base/listing-labels/listingLabels'
import { openScreen } from '../../../base/navigation/openScreen'
import { translate } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'

/** Pixel density of the thumbnails. */
const DENSITY = 3.3
/** Fraction of the screen's width that the thumbnails take up. */
const SHARE = 0.2

interface FailedListOptions {
  listings: readonly { listing: Listing; errorMessage?: string }[]
  /**
   * Whether the list shows degraded listings, which rank last in the search results. Otherwise, it shows listings for
   * which an action has failed.
   */
  isDegradeListing?: boolean
  /** Whether the result of some listings is unknown. */
  isUnknown?: boolean
  /** Text above the listings. */
  description?: string
}

/** Returns a function that opens a list of degraded listings, or of listings for which an action has failed. */
export function useFailedList() {
  const { mediaApi } = useAppContext()
  const { width } = useWindowDimensions()
  return ({ listings, isDegradeListing = false, isUnknown = false, description }: FailedListOptions) =>
    openScreen('ErrorList', {
      headerTitle: translate(
        isDegradeListing ? 'degraded_list_listing_title' : isUnknown ? 'unknown_list_title' : 'error_list_title'
      ),
      headerDescription:
        description ?? translate(isDegradeListing ? 'degraded_list_listing_desc' : 'error_list_description'),
      actionButtonLabel: translate('dismiss'),
      degradedListing: isDegradeListing,
      data: listings.map(({ listing, errorMessage }) => {
        const { id, location, images } = listing
        return {
          id,
          title: LocationFormatter.addressTitle(location),
          // Add the address and the price, because units of one building have the same title.
          details: [LocationFormatter.address(location?.address), getPrice(listing)].filter(Boolean).join('\n'),
          description: errorMessage,
          thumbnailUrl: images?.[0] ? mediaApi.thumbnailImageUrl(images[0], DENSITY, width, SHARE) : undefined
        }
      })
    })
}
