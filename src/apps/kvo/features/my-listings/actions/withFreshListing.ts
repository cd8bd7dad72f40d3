import type { Listing } from '../../../stores/listings/Listing'
import type { ActionTools } from './useActionTools'

/**
 * Reloads a listing before the agent changes it: the card may be days old, and others may have edited it, too. Skips
 * `onLoaded` if a link has opened another screen meanwhile, such as a listing editor, which `onLoaded` could close.
 */
export const withFreshListing = (
  { store, showSnackbar, navigation }: Pick<ActionTools, 'store' | 'showSnackbar' | 'navigation'>,
  { id, statusCode }: Listing,
  onLoaded: (listing: Listing) => void
) =>
  store.listings.updateListingAfterRepost(id, {
    isListOptional: true,
    statusCode,
    onSuccess: reloaded => navigation.isFocused() && onLoaded(reloaded),
    onFailure: () => showSnackbar()
  })
