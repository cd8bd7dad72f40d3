import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import type { QuarloBrand } from '../agent-insights/QuarloBrand'
import { quarloEntitlementsClientId } from './QuarloApiModule'

export interface QuarloEntitlements {
  canAccessQuarlo?: boolean
  quarloLatestExpiryDate?: string
}

interface Request {
  agentId: number | string
  brand: QuarloBrand
}

@transient(quarloEntitlementsClientId)
export class QuarloEntitlementsApi {
  constructor(private client: HttpClient) {}

  getEntitlements({ agentId, brand }: Request): Promise<QuarloEntitlements> {
    return this.client.get(path`v1/quarlo/${agentId}/entitlements`, { query: { agentId, brand } })
  }
}
