import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import type { LocationLevel } from '../location/LocationApi'
import type { ProjectDetails } from '../project-details/ProjectDetails'
import type { Offerings } from '../wrapper-listings/AdsProduct'
import type { Marketplace } from '../wrapper-listings/Marketplace'
import type { CurrencyTypeCode, ProductGroupTypeCode } from './adProductCodes'
import type { DenialReasonType } from './DenialReasonType'
import { dorvelleApiClientId } from './DorvelleApiModule'

/** A marketplace to post the listing on. `publishKey` identifies the offer that the agent has accepted. */
export interface Posting {
  brand: Marketplace
  publishKey?: string
}

interface Payment {
  currencyTypeCode: CurrencyTypeCode
  /** Where in the app the agent started, such as "listing-creation-mobile-android". */
  origin: string
}

export interface PostingResult {
  brand: Marketplace
  isSuccess: boolean
  denialReasons: DenialReasonType[]
}

/**
 * One result for each marketplace. The first version of the API returns a status instead, where 200 and 0 mean success.
 */
export type PostingResponse = { results: PostingResult[] } | { status: number }

export interface BuildingRequest {
  address: string
  issueType: string
  state: string
  city: string
  township: string
  postcode: string
  street: string
  remarks: string
}

type Id = number | string

@transient(dorvelleApiClientId)
export class DorvelleApi {
  constructor(private client: HttpClient) {}

  getLocationLevels(levelCode: Id, parentId?: Id): Promise<LocationLevel> {
    return this.client.get(path`location/levels/${levelCode}`, {
      query: { locale: 'en', limit: 500, t: Date.now(), parentId }
    })
  }

  getProjectDetails(id: Id, locale = 'en'): Promise<ProjectDetails> {
    return this.client.get('project/project', { query: { id, locale, t: Date.now() } })
  }

  getOfferings(listingId: Id): Promise<Offerings> {
    return this.client.get('v1/ads-products/offerings', { query: { listingId, t: Date.now() } })
  }

  getOfferingsV2(listingId: Id, groupTypeCodes: ProductGroupTypeCode, includeBalance = false): Promise<Offerings> {
    return this.client.get('v2/ads-products/offerings', {
      query: { listingIds: listingId, t: Date.now(), groupTypeCodes, includeBalance }
    })
  }

  publishListing(listingId: Id, publishes: Posting[]): Promise<PostingResponse> {
    return this.client.post(path`v1/listings/${listingId}/publish`, { json: { publishes } })
  }

  publishListingV2(listingId: Id, json: Payment & { publishes: Posting[] }): Promise<PostingResponse> {
    return this.client.post(path`v2/listings/${listingId}/publish`, { json })
  }

  repostListingV2(listingId: Id, json: Payment & { reposts: Posting[] }): Promise<PostingResponse> {
    return this.client.post(path`v2/listings/${listingId}/repost`, { json })
  }

  reactivateListingV2(listingId: Id, json: Payment & { reactivates: Posting[] }): Promise<PostingResponse> {
    return this.client.post(path`v2/listings/${listingId}/reactivate`, { json })
  }

  postBuildingRequest(json: BuildingRequest): Promise<unknown> {
    return this.client.post('v1/location/building-request', { json })
  }
}
