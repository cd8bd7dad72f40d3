import type { Lcv3Store } from './Lcv3Store'

const ended = new WeakSet<Lcv3Store>()

/** The agent has left, or goes on with another listing: nothing more is begun for this one, or said of it. */
export const endVisit = (store: Lcv3Store): void => void ended.add(store)

export const hasEnded = (store: Lcv3Store): boolean => ended.has(store)
