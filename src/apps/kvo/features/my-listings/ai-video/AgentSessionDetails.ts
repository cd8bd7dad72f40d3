import { AGENT_SESSION_COUNT } from '../../../base/constants/common'
import { Storage } from './Storage'

interface Sessions {
  userTrackingId?: string
  count?: number
}

/** Counts the agent's sessions on this phone. Each session has its own tracking ID. */
export class AgentSessionDetails {
  constructor(private readonly userTrackingId: string) {}

  async setAgentSessionsCount(): Promise<void> {
    const { userTrackingId } = this
    const stored = await storedSessions()
    const isNew = stored && stored.userTrackingId !== userTrackingId
    const count = stored ? (stored.count ?? 0) + (isNew ? 1 : 0) : 1
    await Storage.setItem(AGENT_SESSION_COUNT, { userTrackingId, count })
  }

  getAgentSessionsCount = async (): Promise<number> => (await storedSessions())?.count ?? 0
}

async function storedSessions(): Promise<Sessions | undefined> {
  const sessions = await Storage.getItem<Sessions | null>(AGENT_SESSION_COUNT)
  return sessions && typeof sessions === 'object' && Object.keys(sessions).length > 0 ? sessions : undefined
}
