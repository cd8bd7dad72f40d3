import { referenceData } from '../../../../base/codes/referenceData'
import { localize } from '../../../../base/formats/localize'
import type { Place } from '../../../../stores/places/Suggestion'
import type { EditedListing } from '../../listing/EditedListing'
import type { Field } from './fields'

// Rules for which fields are disabled, hidden or mandatory, depending on the selected place or the saved listing.

const fromPlace: Field[] = [
  'property',
  'state',
  'city',
  'township',
  'postCode',
  'propertyGroup',
  'propertyCategory',
  'propertyType'
]
const { terraceHouse } = referenceData.propertyTypeCodes

const withStorey = (fields: Field[], { propertyType }: Pick<EditedListing, 'propertyType'>): Field[] =>
  propertyType?.code === terraceHouse ? [...fields, 'storey'] : fields

/** Returns the fields that are disabled because the building provides their values. */
export const getBuildingLevelDisabledFields = ({ level4 }: Pick<Place, 'level4'>): Field[] =>
  localize(level4?.text) ? [...fromPlace, 'street'] : fromPlace

export const getBuildingLevelMandatoryFields = (listing: Pick<EditedListing, 'propertyType'>): Field[] =>
  withStorey(fromPlace, listing)

/** Returns the mandatory fields of a listing that isn't in a building. */
export const getLocationLevelMandatoryFields = (listing: Pick<EditedListing, 'propertyType'> = {}): Field[] =>
  withStorey(
    fromPlace.filter(field => field !== 'property'),
    listing
  )

/** Returns the fields of a saved listing that the agent can't change. */
export function getDisabledFieldsForEdit(listing: EditedListing, isEdit: boolean): Field[] {
  const { location, requestorListingPermission: permissions } = listing
  const hasBuilding = Boolean(location?.level5?.nanoId)
  const isTownshipTyped = Boolean(localize(location?.level3?.text)) && !location?.level3?.nanoId
  const mayEditTownship = permissions?.canEditLocationLevel3Id || permissions?.canEditLocationLevel3Text
  const rules: [Field, unknown][] = [
    ['property', hasBuilding],
    ['street', localize(location?.level4?.text) && localize(location?.address)],
    ['township', isEdit ? !mayEditTownship : hasBuilding || isTownshipTyped],
    ['city', location?.level2?.nanoId],
    ['state', location?.level1?.nanoId],
    ['postCode', location?.postalCode],
    ['propertyGroup', listing.propertyGroupType?.code],
    ['propertyCategory', listing.propertyCategoryType?.code],
    ['propertyType', listing.propertyType?.code],
    ['block', location?.block],
    ['floor', location?.floor],
    ['unit', location?.unit],
    ['storey', listing.storey?.code],
    ['commercialLot', localize(location?.level5?.text)]
  ]
  return rules.flatMap(([field, isDisabled]) => (isDisabled ? field : []))
}

/** Hides the street field if the listing is in a building and no street is known. */
export const getHiddenFieldsForEdit = (
  { location }: Pick<EditedListing, 'location'>,
  specificLocation?: { hasStreet?: boolean }
): Field[] =>
  !localize(location?.level4?.text) && location?.level5?.nanoId && !specificLocation?.hasStreet ? ['street'] : []
