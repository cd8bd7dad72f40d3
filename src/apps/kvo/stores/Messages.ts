import { makeAutoObservable } from 'mobx'
import { bffUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'

type AgentId = number | string | undefined

const noMessages = { archived: 0, inbox: 0, new: 0 }

/** Loads and stores the agent's message counts. */
export class Messages {
  /** Latest message counts, and the agent they belong to. */
  private latest: { agentId?: AgentId; counts: typeof noMessages } = { counts: noMessages }

  constructor(
    readonly appStateStore: AppState,
    private readonly getAgentId: () => AgentId
  ) {
    makeAutoObservable<Messages, 'getAgentId'>(
      this,
      { appStateStore: false, getAgentId: false },
      { autoBind: true, deep: false }
    )
  }

  /** Message counts of the signed-in agent. They survive a sign-out, but are never shown to another agent. */
  get messagesData(): typeof noMessages {
    const { agentId, counts } = this.latest
    return [agentId, undefined].includes(this.getAgentId()) ? counts : noMessages
  }

  /** Whether the message counts have been loaded. */
  get isCounted(): boolean {
    return this.messagesData !== noMessages
  }

  async fetchMessagesCount(): Promise<void> {
    const agentId = this.getAgentId()
    const path = `/message/count?region=${COUNTRY}`
    const setCounts = (counts: typeof noMessages) => {
      this.latest = { agentId, counts }
    }
    await runRequest({
      target: [this, 'latest'],
      send: () => NetworkService.get<typeof noMessages>(path, null, null, bffUrl(this.appStateStore.locale)),
      write: setCounts,
      writeFailure: () => setCounts(noMessages),
      log: 'Error while fetching messages count'
    })
  }
}
