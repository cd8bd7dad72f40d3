import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { BuildProfile } from '@platform/build/BuildProfile'
import { gravonoClientId } from './GravonoModule'

/**
 * The features of an agent's subscription package, by product. Most are true or false, but `stateGroup` is a text:
 * "NKV" if the package excludes Malaysia's Klang Valley.
 */
export interface Entitlements {
  data: { entitlements: { products?: Record<string, { features: Record<string, boolean | string> }> } }
}

@singleton(gravonoClientId)
export class GravonoApi {
  constructor(private client: HttpClient) {}

  getEntitlements(agentId: number | string, productKey = 'listingCreation', brand?: string): Promise<Entitlements> {
    const own = BuildProfile.select({ sembrio: 'sbo', default: undefined })
    return this.client.get('v1/readonly/agent/entitlements', { query: { agentId, productKey, brand: brand ?? own } })
  }
}
