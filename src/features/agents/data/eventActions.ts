import type { EventDraft } from '@core/agent-profile/ProfileEvent'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { isSame } from './ids'

export function createAgentEvent(this: AgentProfileRepository, draft: EventDraft & { agentId: number }) {
  return this.change(
    () => this.agentEventApi.createEvent(draft),
    (response, { agentEvents }) =>
      response?.data?.id && response.data.eventName
        ? { agentEvents: [...(agentEvents ?? []), response.data] }
        : undefined
  )
}

export function deleteAgentEvent(this: AgentProfileRepository, event: { agentId: number; eventId: number }) {
  return this.change(
    () =>
      this.remove(
        () => this.agentEventApi.deleteEvent(event),
        ({ agentEvents }) => agentEvents?.some(({ id }) => isSame(id, event.eventId))
      ),
    (_, { agentEvents }) => ({ agentEvents: agentEvents?.filter(({ id }) => !isSame(id, event.eventId)) })
  )
}
