import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { multipart, uploadTimeout } from '@core/network/multipart'
import { path } from '@core/network/path'
import type { LocalFile } from '@platform/files/LocalFile'
import type { Region } from '../defaults'
import { bffClientId } from './BffModule'
import { inAnyStatus } from './inAnyStatus'
import type { ManagedListing } from './ManagedListing'
import type { UnifiedListing } from './UnifiedListing'

export interface ProductEligibility {
  /** "zephra" or "promoted-listing". */
  product: string
  eligible: boolean
}

export interface LinkedMediaResponse {
  /** False if the video can't be shown. */
  isValid?: boolean
  /** URL of the video's player. */
  embedUrl?: string
}

export interface UserData {
  agentId: number
  umstid: string
  username: string
  email: string
  firstName: string
  lastName: string
  fullName: string
  roles: string[]
}

export interface AgentMedia {
  id: number
  mediaUrl: string
  mimeType: string
  statusCode: string
}

type Id = number | string

@transient(bffClientId)
export class BffApi {
  constructor(private client: HttpClient) {}

  /** The ad products that the agent may buy for a listing. */
  fetchProducts(request: {
    agentId: string
    listingId: string
    region: Region
    locale: string
  }): Promise<ProductEligibility[]> {
    const { agentId, listingId, region, locale } = request
    return this.client.get('v1/products', { query: { agent_id: agentId, listing_id: listingId, region, locale } })
  }

  fetchListingManagement(listingId: Id, region: Region, locale: string): Promise<ManagedListing> {
    return inAnyStatus(statusCode =>
      this.client.get(path`v1/listingManagement/${listingId}`, { query: { region, locale, status_code: statusCode } })
    )
  }

  fetchUnifiedListingManagement(listingId: Id, region: Region, locale: string, brand: string): Promise<UnifiedListing> {
    return this.client.get(path`v5/listings/${listingId}`, { query: { region, locale, brand } })
  }

  validateEmbedMediaURL(html: string): Promise<LinkedMediaResponse> {
    return this.validateLinkedMedia({ html })
  }

  validateLinkedMedia(json: { html: string }): Promise<LinkedMediaResponse> {
    return this.client.post('v1/linked-media/validate', { json })
  }

  getUserData(): Promise<UserData> {
    return this.client.get('users/me')
  }

  getMediaById(id: Id): Promise<AgentMedia> {
    return this.client.get(path`v1/media/${id}`)
  }

  async cropMedia(id: Id, form: { modifiedFile: LocalFile; agentId: Id }): Promise<AgentMedia> {
    return this.client.post(path`v1/media/crop/${id}`, { body: await multipart(form), timeout: uploadTimeout })
  }
}
