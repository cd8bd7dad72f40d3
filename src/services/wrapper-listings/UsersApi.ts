import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { wrapperListingsClientId } from './WrapperListingsModule'

export interface UserProfile {
  id: number
  /** The agent's ID in the tracking and billing services. */
  trackingId: string
  account?: { type?: string; subType?: string }
  /** Missing for agents without a subscription package. */
  packageInfo?: { code: string; description?: string }
  permissions?: { listing?: { canEdit?: boolean; permission?: { categoryType?: string[] } } }
  /** The agent's account on the country's other marketplace. */
  externalAttributes?: { listerId: number }[]
}

@transient(wrapperListingsClientId)
export class UsersApi {
  constructor(private client: HttpClient) {}

  getProfile(): Promise<UserProfile> {
    return this.client.get('v1/users/profile')
  }
}
