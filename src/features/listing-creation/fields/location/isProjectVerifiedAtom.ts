import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'

/** Whether the draft has a project known to the search. The fields that the project fills in are locked then. */
export const isProjectVerifiedAtom = atom(
  // A cleared project leaves this flag behind.
  get => get(draftFieldFamily('projectIsVerified')) === true && Boolean(get(draftFieldFamily('projectId')))
)
