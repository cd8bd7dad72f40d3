import { asyncStore } from '@platform/asyncStore'
import type { Link } from './UI'

const DEEP_LINK = 'DEEP_LINK'

let done: Promise<unknown> = Promise.resolve()

/** One after the other, so that no link is handed out twice. What fails is as if it had not been there. */
function inTurn<T>(action: () => Promise<T>): Promise<T | undefined> {
  const result = done.then(action).catch(() => undefined)
  done = result
  return result
}

/** Keeps a link until an agent is signed in; a later one takes its place. */
export const saveLink = (link: Link) => inTurn(() => asyncStore.setItem(DEEP_LINK, JSON.stringify(link)))

/** Gives the saved link, once. One that cannot be read is gone, too. */
export const takeSavedLink = () =>
  inTurn(async (): Promise<Link | undefined> => {
    const text = await asyncStore.getItem(DEEP_LINK)
    if (text === null) return undefined
    await asyncStore.removeItem(DEEP_LINK)
    return JSON.parse(text)
  })
