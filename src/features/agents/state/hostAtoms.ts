import { atom } from 'jotai'

/** ID of the signed-in agent. `AgentNavigator` sets this and the atoms below from its props. */
export const agentIdAtom = atom('')
export const originPageAtom = atom<string | undefined>(undefined)
export const leadIntentAtom = atom<string | undefined>(undefined)
/** Opens the agent's ratings. Null if the app has no such screen. */
export const openRatingsAtom = atom<(() => void) | null>(null)
/** Opens one of the agent's own listings. Null if the app has no such screen. */
export const openListingAtom = atom<((listingId: string) => void) | null>(null)
