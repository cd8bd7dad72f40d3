import { getListingDetailsById } from '../../requests/listingRequests'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { DeepPartial, ListingData } from '../../store/ListingData'

export type Media = DeepPartial<ListingData['media']>

/** Loads the listing's current media from the server. */
export async function readMedia(store: Lcv3Store): Promise<Media> {
  const { agentId, locale } = store.globals
  const { media } = await getListingDetailsById({ listingId: store.listing.data.id!, agentId, locale })
  return media ?? {}
}
