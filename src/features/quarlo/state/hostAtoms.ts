import { atom } from 'jotai'

/** What the flavour has handed in. The agent may be nobody at first, and known later. */
export const agentIdAtom = atom('')
export const localeAtom = atom('en-MY')
