import { makeAutoObservable } from 'mobx'
import { bffUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'

type AgentId = number | string | undefined

const none = { archived: 0, inbox: 0, new: 0 }

/** The number of the agent's messages. */
export class Messages {
  /** The last counts, and the agent they belong to. */
  private counted: { agentId?: AgentId; counts: typeof none } = { counts: none }

  constructor(
    readonly appStateStore: AppState,
    private readonly signedInAgent: () => AgentId
  ) {
    makeAutoObservable<Messages, 'signedInAgent'>(
      this,
      { appStateStore: false, signedInAgent: false },
      { autoBind: true, deep: false }
    )
  }

  /** The counts survive a sign-out, but are never shown to another agent. */
  get messagesData(): typeof none {
    const { agentId, counts } = this.counted
    return [agentId, undefined].includes(this.signedInAgent()) ? counts : none
  }

  /** Whether the counts come from the service. */
  get isCounted(): boolean {
    return this.messagesData !== none
  }

  async fetchMessagesCount(): Promise<void> {
    const agentId = this.signedInAgent()
    const path = `/message/count?region=${COUNTRY}`
    const count = (counts: typeof none) => {
      this.counted = { agentId, counts }
    }
    await runRequest({
      place: [this, 'counted'],
      send: () => NetworkService.get<typeof none>(path, null, null, bffUrl(this.appStateStore.locale)),
      write: count,
      writeFailure: () => count(none),
      log: 'Error while fetching messages count'
    })
  }
}
