import type { Lcv3Store } from './Lcv3Store'

const closed = new WeakSet<Lcv3Store>()

/** Call this when the agent leaves or opens another listing. From then on, nothing is sent or shown for this one. */
export const markEditorClosed = (store: Lcv3Store): void => void closed.add(store)

export const isEditorClosed = (store: Lcv3Store): boolean => closed.has(store)
