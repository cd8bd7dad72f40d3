import type { Lcv3Store } from '../store/Lcv3Store'
import type { DeepPartial, ListingData } from '../store/ListingData'

interface Known {
  /** The listing as the fields showed it when it was last read or saved. */
  formListing: ListingData
  /** What the service returned at that time. Some services leave fields out. */
  response: DeepPartial<ListingData>
}
const known = new WeakMap<Lcv3Store, Known>()

/** The last known state of the listing on the server. */
export const lastKnown = (store: Lcv3Store): Known | undefined => known.get(store)

export const rememberSaved = (store: Lcv3Store, response: Known['response'], formListing = store.listing.data): void =>
  void known.set(store, { formListing, response })
