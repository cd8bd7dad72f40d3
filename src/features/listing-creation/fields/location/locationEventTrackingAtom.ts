import { listingAtom } from '../../flow/draftAtoms'
import { createStepTracking, trackedListingTypeAtom } from '../../flow/stepTracking'

const getPostalCodeType = (isEnteredByHand: boolean) => (isEnteredByHand ? 'manual' : 'project')

export const locationEventTrackingAtom = createStepTracking('select_location', get => {
  const draft = get(listingAtom)
  return {
    ...get(trackedListingTypeAtom),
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
})
