import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { adsProductsClientId } from './AdsProductsModule'

export interface PaidAction {
  /** The agent's ID. */
  userId: number | string
  listingId: number | string
  /** The price that the agent has seen. The service rejects requests with any other price. */
  expectedCredit: number
  origin: string
}

export interface PaidActionResponse {
  /** 200 and 0 mean success. Any other code is the reason for a refusal. */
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
