import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { adsProductsClientId } from './AdsProductsModule'

export interface PaidAction {
  /** The agent's id. */
  userId: number | string
  listingId: number | string
  /** The price that the agent has seen. The service refuses any other. */
  expectedCredit: number
  origin: string
}

export interface PaidActionResponse {
  /** 200 and 0 mean success. Any other code tells why nothing was done. */
  status: number
}

@transient(adsProductsClientId)
export class AdsProductsApi {
  constructor(private client: HttpClient) {}

  activateListing({ userId, listingId, expectedCredit, origin }: PaidAction): Promise<PaidActionResponse> {
    return this.client.post('v1/listing/activate', { json: { userId, listingId, expectedCredit, origin } })
  }

  repostListing({ userId, listingId, expectedCredit, origin }: PaidAction): Promise<PaidActionResponse> {
    return this.client.post('v1/listing/repost', { json: { userId, listingId, expectedCredit, origin } })
  }
}
