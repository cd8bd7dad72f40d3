import { ask } from '../../../../base/network/ask'
import type { TextId } from '../../../../base/texts/Texts'
import { getListingDetailsById } from '../../requests/listingRequests'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { ListingData, Partly } from '../../store/ListingData'
import { sameAgent } from '../uploads/sameAgent'
import { tellFailure, tellSuccess } from './alerts'

type Media = Partly<ListingData['media']>

export async function readMedia(store: Lcv3Store): Promise<Media> {
  const { agentId, locale } = store.globals
  const { media } = await getListingDetailsById({ listingId: store.listing.data.id!, agentId, locale })
  return media ?? {}
}

/** Waits for a request. One that failed counts all the same when the service has done what it asked for. */
export async function settle(
  store: Lcv3Store,
  request: Promise<unknown>,
  isDone: (media: Media) => boolean
): Promise<void> {
  const isSameAgent = sameAgent(store)
  try {
    await request
  } catch (error) {
    if (!isSameAgent() || !(await readMedia(store).then(isDone, () => false))) throw error
  }
}

interface Change<T> {
  send: () => Promise<T>
  write: (answer: T) => void
  /** Names what went wrong in the log. */
  log: string
  success: TextId
  failure: TextId
}

const changing = new WeakMap<Lcv3Store, Set<string>>()

export const isChanging = (store: Lcv3Store, name: string): boolean => changing.get(store)?.has(name) ?? false

/**
 * Changes a medium, tells the agent how that went, and gives whether it is done. `name` stands for the change: the same
 * one does nothing while it runs.
 */
export async function change<T>(
  store: Lcv3Store,
  name: string,
  { send, write, log, success, failure }: Change<T>
): Promise<boolean> {
  const busy = changing.get(store) ?? new Set()
  changing.set(store, busy)
  if (busy.has(name)) return false
  busy.add(name)
  try {
    return await ask({
      send,
      write,
      log,
      onSuccess: () => tellSuccess(store, success),
      onFailure: () => tellFailure(store, failure)
    })
  } finally {
    busy.delete(name)
  }
}
