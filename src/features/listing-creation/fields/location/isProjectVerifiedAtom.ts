import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'

/** Whether the agent has picked a project that the search knows. What it tells of itself is locked then. */
export const isProjectVerifiedAtom = atom(get => get(draftFieldFamily('projectIsVerified')) === true)
