import type { Area } from '@core/agent-profile/AgentProfile'
import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { marketplaceBffApiClientId } from './MarketplaceBffApiModule'

@singleton(marketplaceBffApiClientId)
export class AgentOperatesInApi {
  constructor(private client: HttpClient) {}

  updateRegions(regions: string[]): Promise<unknown> {
    return this.client.put('bff/agent/agent-profile/operated-areas', { json: { regions } })
  }

  updateHdbEstates(hdbEstatesCodes: string[]): Promise<{ data: { agentId: number; hdbEstates: Required<Area>[] } }> {
    return this.client.put('bff/agent/agent-profile/hdb-estates', { json: { hdbEstatesCodes } })
  }
}
