import { atom } from 'jotai'
import { listingAtom } from '../../flow/draftAtoms'
import { listingCreationEventTrackingAtom } from '../../flow/listingAtoms'

const getPostalCodeType = (isTypedIn: boolean) => (isTypedIn ? 'manual' : 'project')

/** What the step tells of the draft when the agent comes and goes. */
export const locationEventTrackingAtom = atom(get => {
  const { event, payload } = get(listingCreationEventTrackingAtom)
  const draft = get(listingAtom)
  const step = {
    type: draft?.projectCategoryTypeCode === 'R' ? 'residential' : 'commercial',
    intent: draft?.listingTypeCode === 'OPT' ? 'sale' : draft?.listingTypeCode,
    temp_location: draft?.projectIsVerified ? 'yes' : 'no',
    approx_location: draft?.maskedLocation ? 'yes' : 'no',
    location: draft?.projectName,
    district: draft?.district,
    street: draft?.street,
    postal_code_type: getPostalCodeType(!draft?.projectIsVerified),
    postal_code: draft?.postalCode,
    property_type: draft?.propertyType?.toLowerCase(),
    property_subtype: draft?.propertySubType?.toLowerCase(),
    tenure: draft?.tenure,
    top: draft?.completionYear
  }
  return { event, label: 'select_location', listingCreationEventPayload: payload, payload: { ...payload, ...step } }
})
