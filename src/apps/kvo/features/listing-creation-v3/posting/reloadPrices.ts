import { fetchListingPrices } from '../requests/operations'
import { ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Clears the prices for posting the listing, and loads them again. */
export async function reloadPrices(store: Lcv3Store): Promise<void> {
  const { id } = store.listing.data
  if (!id) return
  store.listingDispatch({ type: ListingActions.UpdateListingPrices })
  store.listingDispatch({ type: ListingActions.UpdateNotFound, payload: false })
  // Ignore the error, because `fetchListingPrices` has already set `notFound` in the store.
  await fetchListingPrices(id, store).catch(() => undefined)
}
