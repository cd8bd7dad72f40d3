import type { Lcv3Store } from '../store/Lcv3Store'
import type { DeepPartial, ListingData } from '../store/ListingData'

interface Known {
  /** The listing in the form's format, as it was last loaded or saved. */
  formListing: ListingData
  /** The service's response when the listing was last loaded or saved. Some services leave out fields. */
  response: DeepPartial<ListingData>
}
const known = new WeakMap<Lcv3Store, Known>()

/** The last known state of the listing on the server. */
export const lastKnown = (store: Lcv3Store): Known | undefined => known.get(store)

export const rememberSaved = (store: Lcv3Store, response: Known['response'], formListing = store.listing.data): void =>
  void known.set(store, { formListing, response })
