import { NOOP, SnackbarDuration } from '../../base/constants/common'
import { useLocalize } from '../../base/contexts/useLocalize'
import { getRepostErrorCodesToDescription } from '../../stores/ad-products/getRepostErrorCodesToDescription'
import { getListingTitle } from '../../stores/ad-products/listingFacts'
import { PAYMENT_ERROR_TEXTS } from '../../stores/credits/faults'
import type { Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'
import { useShowSnackbar } from '../message/useShowSnackbar'
import { useSuccessRepostSnackbar } from './useSuccessRepostSnackbar'

interface Repost {
  listing: Pick<Listing, 'id' | 'statusCode' | 'charges' | 'localizedTitle' | 'titles'>
  /** The price that the agent was shown, in credits. */
  charge: number
  /** Where in the app the agent started the repost. See `originOf`. */
  origin: string
}

/** Reposts a listing, and shows the result to the agent. */
export function useAdProductsOptions() {
  const { adProducts, listings } = useStore()
  const { formatMessage, locale } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const success = useSuccessRepostSnackbar()

  // Don't reload the credits and the listing here, because `repostListing` does so itself.
  const repost = ({ listing, charge, origin }: Repost, isRemovedFromList = false, onReposted: () => void = NOOP) =>
    adProducts.repostListing(
      { listingId: listing.id, charge, origin },
      () => {
        if (isRemovedFromList) listings.removeListingFromList(listing.id)
        onReposted()
        success.show({ charge, listingTitle: getListingTitle(listing, locale) ?? '' })
      },
      code =>
        showSnackbar(
          code ? getRepostErrorCodesToDescription(code, formatMessage, listing) : undefined,
          code && PAYMENT_ERROR_TEXTS[code] ? SnackbarDuration.DurationToRead : undefined
        )
    )
  return { repost }
}
