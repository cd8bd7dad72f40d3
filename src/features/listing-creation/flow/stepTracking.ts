import { atom, type Getter } from 'jotai'
import { listingAtom } from './draftAtoms'
import { listingCreationEventTrackingAtom } from './listingAtoms'

/** Creates an atom with a step's analytics data: the properties that every step sends, and those of this step. */
export const createStepTracking = <Properties extends object>(
  label: string,
  propertiesOf: (get: Getter) => Properties
) =>
  atom(get => {
    const { event, payload } = get(listingCreationEventTrackingAtom)
    return { event, label, listingCreationEventPayload: payload, payload: { ...payload, ...propertiesOf(get) } }
  })

/** Category and offer type of the listing, as most steps send them in analytics events. */
export const trackedListingTypeAtom = atom(get => {
  const draft = get(listingAtom)
  return {
    type: draft?.projectCategoryTypeCode === 'R' ? 'residential' : 'commercial',
    intent: draft?.listingTypeCode === 'OPT' ? 'sale' : draft?.listingTypeCode
  }
})
