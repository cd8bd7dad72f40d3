import { atom } from 'jotai'

/** Values passed by the flavour. The agent's ID may be empty at first. */
export const agentIdAtom = atom('')
export const localeAtom = atom('en-MY')
