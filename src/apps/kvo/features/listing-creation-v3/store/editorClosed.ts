import type { Lcv3Store } from './Lcv3Store'

const closed = new WeakSet<Lcv3Store>()

/**
 * Call this when the agent leaves the editor or opens another listing. Afterwards, nothing is sent or shown for this
 * listing.
 */
export const markEditorClosed = (store: Lcv3Store): void => void closed.add(store)

export const isEditorClosed = (store: Lcv3Store): boolean => closed.has(store)
