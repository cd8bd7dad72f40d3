import { fetchListingPrices } from '../requests/operations'
import { ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Reloads what posting costs, and clears the old prices first. */
export async function reloadPrices(store: Lcv3Store): Promise<void> {
  const { id } = store.listing.data
  if (!id) return
  store.listingDispatch({ type: ListingActions.UpdateListingPrices })
  store.listingDispatch({ type: ListingActions.UpdateNotFound, payload: false })
  // `fetchListingPrices` has already put the failure into the store.
  await fetchListingPrices(id, store).catch(() => undefined)
}
