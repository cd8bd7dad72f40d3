import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'

/** Whether the draft has a project from the search. The agent can't change the fields that such a project fills in. */
export const isProjectVerifiedAtom = atom(
  // `projectIsVerified` can still be true after the project was cleared, so check the project's ID, too.
  get => get(draftFieldFamily('projectIsVerified')) === true && Boolean(get(draftFieldFamily('projectId')))
)
