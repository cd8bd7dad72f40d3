import { atom } from 'jotai'

/** ID of the agent, as passed by Kelvaro or Sembrio. May be empty at first. */
export const agentIdAtom = atom('')
export const localeAtom = atom('en-MY')
