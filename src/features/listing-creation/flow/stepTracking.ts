import { atom, type Getter } from 'jotai'
import { listingAtom } from './draftAtoms'
import { listingCreationEventTrackingAtom } from './listingAtoms'

/** Creates a step's event data: what every step sends, and what only this one does. */
export const createStepTracking = <Own extends object>(label: string, ownOf: (get: Getter) => Own) =>
  atom(get => {
    const { event, payload } = get(listingCreationEventTrackingAtom)
    return { event, label, listingCreationEventPayload: payload, payload: { ...payload, ...ownOf(get) } }
  })

/** The kind of listing, as most steps send it. */
export const trackedKindAtom = atom(get => {
  const draft = get(listingAtom)
  return {
    type: draft?.projectCategoryTypeCode === 'R' ? 'residential' : 'commercial',
    intent: draft?.listingTypeCode === 'OPT' ? 'sale' : draft?.listingTypeCode
  }
})
