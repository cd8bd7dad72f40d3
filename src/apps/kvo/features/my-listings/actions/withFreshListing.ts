import type { Listing } from '../../../stores/listings/Listing'
import type { ActionTools } from './useActionTools'

/** Reloads a listing before the agent changes it: the card may be days old, and others may have edited it, too. */
export const withFreshListing = (
  { store, showSnackbar }: Pick<ActionTools, 'store' | 'showSnackbar'>,
  { id, statusCode }: Listing,
  onLoaded: (listing: Listing) => void
) =>
  store.listings.updateListingAfterRepost(id, {
    isListOptional: true,
    statusCode,
    onSuccess: onLoaded,
    onFailure: () => showSnackbar()
  })
