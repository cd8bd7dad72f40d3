import type { ListingCard, ListingUrls, RoomCounts } from '@core/agent-profile/ListingCard'
import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import { marketplaceBffApiClientId } from './MarketplaceBffApiModule'

export interface ListingDetails {
  id: number
  title: { en: string; th?: string }
  price: { formatted: string }
  /** In `urlTemplate`, "${viewType}" is the placeholder for the picture's size, such as "V550". */
  media: { cover: { urlTemplate: string }[] }
  unitDetails: { configuration: RoomCounts }
  project: { metaByType: { verified: { property: { subType: { text: string } } } } }
  location: { address: { formatted: string } }
  urls: ListingUrls
}

/** Filters the agent's active listings. The corners of the map, `sw` and `ne`, are "latitude,longitude". */
export interface ActiveListingsQuery {
  listingType?: 'sale' | 'rent'
  isCommercial?: boolean
  sw?: string
  ne?: string
  zoom?: number
  regionCode?: string
  locale?: string
}

export interface ListingCluster {
  latitude: number
  longitude: number
  numberOfListings: number
  /** Only set if the cluster on the map is a single listing. */
  listingId?: string
}

/** API client for the agent's listings, as shown on the agent's public profile. */
@transient(marketplaceBffApiClientId)
export class ListingsApi {
  constructor(private client: HttpClient) {}

  getListingDetails({ listingId }: { listingId: number | string }): Promise<ListingDetails> {
    return this.client.get(path`bff/listings/${listingId}`, { query: { locale: 'en' } })
  }

  getActiveListings(
    query?: ActiveListingsQuery
  ): Promise<{ data: { salelistings: ListingCard[]; rentlistings: ListingCard[] } }> {
    return this.client.get('bff/agent-profile/active-listings', {
      query: { marketplace: 'kvo', locale: 'en', order: 'desc', sort: 'date', ...query }
    })
  }

  /** Resolves to the listings' clusters on a map. The service may return the array without the `data` around it. */
  async getActiveListingClusters(query?: ActiveListingsQuery): Promise<{ data: ListingCluster[] }> {
    const response = await this.client.get<ListingCluster[] | { data?: ListingCluster[] }>(
      'bff/agent-profile/active-listing-clusters',
      { query: { marketplace: 'kvo', ...query } }
    )
    return { data: Array.isArray(response) ? response : (response.data ?? []) }
  }

  updateHighlightedListings({ listingIds }: { listingIds: string[] }): Promise<{ isSuccess: boolean }> {
    return this.client.put('bff/agent-profile/highlighted-listings/update', { json: listingIds })
  }
}
