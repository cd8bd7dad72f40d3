import type { Listing } from '../../../stores/listings/Listing'
import type { ActionTools } from './useActionTools'

/** Before the agent changes what is held of a listing: its card may be days old, and others write there, too. */
export const readAnew = (
  { store, say }: Pick<ActionTools, 'store' | 'say'>,
  { id, statusCode }: Listing,
  onRead: (listing: Listing) => void
) =>
  store.listings.updateListingAfterRepost(id, {
    isListNeedless: true,
    statusCode,
    onSuccess: onRead,
    onFailure: () => say()
  })
