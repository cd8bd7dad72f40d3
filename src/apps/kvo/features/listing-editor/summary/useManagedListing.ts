import { SnackbarDuration } from '../../../base/constants/common'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { useMutateSyncCrossListing } from './cross-listing/useMutateSyncCrossListing'
import { extras } from './SummaryScreen'
import { useExtras } from './useExtras'

/**
 * Returns the listing in the format of My Listings, and a function that loads it with its prices, ad products and copy
 * on Sembrio.
 */
export function useManagedListing(): { card: Listing | undefined; loadCard: () => Promise<void> } {
  const { editListing: editor, listings } = useStore()
  const { formatMessage, locale } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const step = editor.getScreen(Screen.Summary)
  const { id, statusCode } = editor.originalListing
  const { offerCopy } = useExtras()
  const { syncCrossListing } = useMutateSyncCrossListing(id)

  const loadCard = async () => {
    const { session } = editor
    if (!id) return
    step.isLoadingCard = true
    await listings.updateListingAfterRepost(id, {
      onSuccess: updated => {
        if (session.isClosed) return
        const { changes, postOnSbo } = step
        const isNewlyPosted = !editor.isListingActive && updated.statusCode === ListingStatusCodes.Active
        step.setCard(updated)
        if (!isNewlyPosted) return
        // The response was lost after the listing had been posted, so the selected extras weren't bought. Show which
        // ones are missing.
        const missing = extras.flatMap(([type, name]) => (changes[type]?.isAdded ? formatMessage({ id: name }) : []))
        if (postOnSbo) missing.push('Sembrio')
        if (missing.length === 0) return
        const listingTitle = getListingTitle(updated, locale) ?? ''
        const message = formatMessage(
          { id: 'edit_listings.extras_failed' },
          { listingTitle, extras: missing.join(', ') }
        )
        if (postOnSbo) offerCopy(message, { listing: updated, listingTitle, copy: syncCrossListing })
        else showSnackbar(message, SnackbarDuration.DurationToRead)
      },
      onFailure: () => {
        if (session.isClosed) return
        step.hasFailed = true
      },
      isLoaderHidden: true,
      isListOptional: true,
      statusCode: statusCode === ListingStatusCodes.Draft ? statusCode : undefined
    })
    if (!session.isClosed) step.isLoadingCard = false
  }
  return { card: step.card, loadCard }
}
