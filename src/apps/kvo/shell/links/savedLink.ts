import { asyncStore } from '@platform/asyncStore'
import type { Link } from './UI'

const DEEP_LINK = 'DEEP_LINK'

/** By then, the agent has long gone on to something else. */
const patience = 15 * 60_000

type AgentId = number | string | undefined

interface SavedLink extends Link {
  savedAt: number
  /** Who was signed in when it came. */
  agentId?: AgentId
}

let done: Promise<unknown> = Promise.resolve()

/** One after the other, so that no link is handed out twice. What fails is as if it had not been there. */
function inTurn<T>(action: () => Promise<T>): Promise<T | undefined> {
  const result = done.then(action).catch(() => undefined)
  done = result
  return result
}

/** Keeps a link until its agent is signed in, or anybody where nobody was; a later one takes its place. */
export const saveLink = ({ url }: Link, agentId: AgentId) =>
  inTurn(() => asyncStore.setItem(DEEP_LINK, JSON.stringify({ url, agentId, savedAt: Date.now() } satisfies SavedLink)))

/** Gives the saved link, once. One that cannot be read, is old or came for somebody else is gone, too. */
export const takeSavedLink = (agentId: AgentId) =>
  inTurn(async (): Promise<Link | undefined> => {
    const text = await asyncStore.getItem(DEEP_LINK)
    if (text === null) return undefined
    await asyncStore.removeItem(DEEP_LINK)
    const link: SavedLink = JSON.parse(text)
    const isWanted = Date.now() - link.savedAt < patience && (link.agentId === undefined || link.agentId === agentId)
    return isWanted ? { url: link.url } : undefined
  })
