import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { adsProductsClientId } from './AdsProductsModule'

export interface PaidAction {
  /** The agent's id. */
  userId: number | string
  listingId: number | string
  /** What the agent was told that it costs; another price is refused. */
  expectedCredit: number
  origin: string
}

export interface PaidActionAnswer {
  /** 200 and 0 mean success; every other code says why nothing was done. */
  status: number
}

@transient(adsProductsClientId)
export class AdsProductsApi {
  constructor(private client: HttpClient) {}

  activateListing({ userId, listingId, expectedCredit, origin }: PaidAction): Promise<PaidActionAnswer> {
    return this.client.post('v1/listing/activate', { json: { userId, listingId, expectedCredit, origin } })
  }

  repostListing({ userId, listingId, expectedCredit, origin }: PaidAction): Promise<PaidActionAnswer> {
    return this.client.post('v1/listing/repost', { json: { userId, listingId, expectedCredit, origin } })
  }
}
