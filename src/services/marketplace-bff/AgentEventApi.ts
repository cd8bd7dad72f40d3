import type { EventDraft, ProfileEvent } from '@core/agent-profile/ProfileEvent'
import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { marketplaceBffApiClientId } from './MarketplaceBffApiModule'

@singleton(marketplaceBffApiClientId)
export class AgentEventApi {
  constructor(private client: HttpClient) {}

  createEvent(json: EventDraft & { agentId: number }): Promise<{ isSuccess: boolean; data: ProfileEvent }> {
    return this.client.post('bff/agent/agent-profile/events', { json })
  }

  deleteEvent(query: { agentId: number; eventId: number }): Promise<{ isSuccess: boolean }> {
    return this.client.delete('bff/agent/agent-profile/events/delete', { query })
  }
}
