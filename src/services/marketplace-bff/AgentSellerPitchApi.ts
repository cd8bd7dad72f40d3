import type { SellerPitchRecord } from '@core/agent-profile/AgentProfile'
import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { marketplaceBffApiClientId } from './MarketplaceBffApiModule'

@singleton(marketplaceBffApiClientId)
export class AgentSellerPitchApi {
  constructor(private client: HttpClient) {}

  updateAgentSellerPitch(json: Partial<SellerPitchRecord>): Promise<unknown> {
    return this.client.patch('bff/agent/agent-profile/sell-with-me', { query: { marketplace: 'kvo' }, json })
  }
}
