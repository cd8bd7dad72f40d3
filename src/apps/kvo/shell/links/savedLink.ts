import { asyncStore } from '@platform/storage/asyncStore'
import type { Link } from './UI'

const DEEP_LINK = 'DEEP_LINK'

/** How long a saved link remains valid, in ms. */
const lifetime = 15 * 60_000

type AgentId = number | string | undefined

interface SavedLink extends Link {
  savedAt: number
  /** Agent who was signed in when the link arrived. Missing if nobody was. */
  agentId?: AgentId
}

let lastAction: Promise<unknown> = Promise.resolve()

/** Runs actions one after the other, so that no link is returned twice. Resolves to undefined if an action fails. */
function enqueue<T>(action: () => Promise<T>): Promise<T | undefined> {
  const result = lastAction.then(action).catch(() => undefined)
  lastAction = result
  return result
}

/** Saves a link for the given agent or, without an ID, for the next one to sign in. Replaces the last saved link. */
export const saveLink = ({ url }: Link, agentId: AgentId) =>
  enqueue(() =>
    asyncStore.setItem(DEEP_LINK, JSON.stringify({ url, agentId, savedAt: Date.now() } satisfies SavedLink))
  )

/** Resolves to the saved link and deletes it. Undefined if the link is invalid, too old or for another agent. */
export const takeSavedLink = (agentId: AgentId) =>
  enqueue(async (): Promise<Link | undefined> => {
    const text = await asyncStore.getItem(DEEP_LINK)
    if (text === null) return undefined
    await asyncStore.removeItem(DEEP_LINK)
    const link: SavedLink = JSON.parse(text)
    const isValid = Date.now() - link.savedAt < lifetime && (link.agentId === undefined || link.agentId === agentId)
    return isValid ? { url: link.url } : undefined
  })
