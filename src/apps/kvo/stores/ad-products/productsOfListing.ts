import type { ListingProduct } from '@service/bff/ManagedListing'
import { adProductsUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'

export interface ProductsOfListing {
  listingId: number | string
  products?: ListingProduct[] | null
}

/** Loads the listing's ad products that are active or were active before. */
export const getProductsOfListing = (
  { authStore, appStateStore }: { authStore: Auth; appStateStore: AppState },
  listingId: number | string
) =>
  NetworkService.get<ProductsOfListing[]>(
    '/listing',
    { data: { region: COUNTRY, agentId: authStore.data?.user.agentId, listingIds: listingId } },
    null,
    adProductsUrl(appStateStore.locale)
  )
