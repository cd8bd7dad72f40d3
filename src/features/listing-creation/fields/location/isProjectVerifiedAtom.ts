import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'

/** Whether the draft has a project that the search knows. What it tells of itself is locked then. */
export const isProjectVerifiedAtom = atom(
  // One that was cleared leaves the flag behind.
  get => get(draftFieldFamily('projectIsVerified')) === true && Boolean(get(draftFieldFamily('projectId')))
)
