import { atom, type Getter } from 'jotai'
import { listingAtom } from './draftAtoms'
import { listingCreationEventTrackingAtom } from './listingAtoms'

/** What a step tells when the agent comes and goes: what every step does, and something of its own. */
export const createStepTracking = <Own extends object>(label: string, ownOf: (get: Getter) => Own) =>
  atom(get => {
    const { event, payload } = get(listingCreationEventTrackingAtom)
    return { event, label, listingCreationEventPayload: payload, payload: { ...payload, ...ownOf(get) } }
  })

/** What kind of listing it is, as most steps tell it. */
export const trackedKindAtom = atom(get => {
  const draft = get(listingAtom)
  return {
    type: draft?.projectCategoryTypeCode === 'R' ? 'residential' : 'commercial',
    intent: draft?.listingTypeCode === 'OPT' ? 'sale' : draft?.listingTypeCode
  }
})
