import { atom } from 'jotai'
import { listingAtom } from '../../flow/draftAtoms'
import { listingCreationEventTrackingAtom } from '../../flow/listingAtoms'

/** What the step tells of the draft when the agent comes and goes. */
export const descriptionEventTrackingAtom = atom(get => {
  const { event, payload } = get(listingCreationEventTrackingAtom)
  return {
    event,
    label: 'add_description',
    listingCreationEventPayload: payload,
    payload: { ...payload, ai_description_attempts: get(listingAtom)?.attemptsMade ?? 0 }
  }
})
