import type { Lcv3Store } from './Lcv3Store'

const ended = new WeakSet<Lcv3Store>()

/** The agent has left or opened another listing: from now on, nothing is sent or shown for this one. */
export const endVisit = (store: Lcv3Store): void => void ended.add(store)

export const hasEnded = (store: Lcv3Store): boolean => ended.has(store)
