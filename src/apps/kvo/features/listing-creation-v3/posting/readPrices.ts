import { fetchListingPrices } from '../requests/operations'
import { ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Reads again what posting costs. Until then nobody knows it. */
export async function readPrices(store: Lcv3Store): Promise<void> {
  const { id } = store.listing.data
  if (!id) return
  store.listingDispatch({ type: ListingActions.UpdateListingPrices })
  store.listingDispatch({ type: ListingActions.UpdateNotFound, payload: false })
  // The store tells of a failure.
  await fetchListingPrices(id, store).catch(() => undefined)
}
