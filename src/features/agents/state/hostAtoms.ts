import { atom } from 'jotai'

/** What the flavour has handed in when it opened the profile. */
export const agentIdAtom = atom('')
export const originPageAtom = atom<string | undefined>(undefined)
export const leadIntentAtom = atom<string | undefined>(undefined)
/** Opens the agent's ratings; null where the flavour has no such screen. */
export const openRatingsAtom = atom<(() => void) | null>(null)
/** Opens a listing among the agent's own; null where the flavour has no such screen. */
export const openListingAtom = atom<((listingId: string) => void) | null>(null)
