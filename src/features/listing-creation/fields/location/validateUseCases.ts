import { FieldName } from '@core/database/FieldName'
import { BuildProfile } from '@platform/build/BuildProfile'
import { landSubTypes, TOWNSHIP_VALUE_OTHER } from '../../draft/locationConstants'
import { ProjectType } from '../../draft/ProjectType'
import type { TextKey } from '../../texts/useTexts'
import { createValidateUseCase, type Draft } from '../createValidateUseCase'
import { getPostalCodeMaxLength } from './postalCode'

const isOneOf = (codes: readonly string[], code: string | null) => code !== null && codes.includes(code)
const isRoom = (draft: Draft) => draft.unitDetailsRentalType === 'ROOM'

/**
 * Error in a field of the location step. `message` is the key of the text to show, and `name` identifies the kind of
 * error.
 */
class LocationError extends Error {
  constructor(
    override readonly name: string,
    message: TextKey
  ) {
    super(message)
  }
}

class InvalidPropertyType extends Error {}
export const ValidatePropertyTypeUseCase = createValidateUseCase(
  undefined,
  draft => !draft.propertyType && new InvalidPropertyType(),
  FieldName.PropertyType
)

class InvalidPropertySubType extends Error {}
export const ValidatePropertySubTypeUseCase = createValidateUseCase(
  undefined,
  draft => !draft.propertySubType && new InvalidPropertySubType(),
  FieldName.PropertySubType
)

const withoutUnitType = [...landSubTypes, 'OTHER', 'HTLRT']

class InvalidPropertyUnitType extends Error {}
export const ValidatePropertyUnitTypeUseCase = createValidateUseCase(
  FieldName.PropertyUnitType,
  draft => !isOneOf(withoutUnitType, draft.propertySubType) && !draft.propertyUnitType && new InvalidPropertyUnitType()
)

class InvalidState extends Error {}
export const ValidateStateUseCase = createValidateUseCase(FieldName.State, draft => !draft.state && new InvalidState())

class InvalidCity extends Error {}
export const ValidateCityUseCase = createValidateUseCase(FieldName.City, draft => !draft.city && new InvalidCity())

class InvalidArea extends Error {}
export const ValidateAreaUseCase = createValidateUseCase(FieldName.Area, draft => !draft.area && new InvalidArea())

class InvalidDistrict extends Error {}
export const ValidateDistrictUseCase = createValidateUseCase(
  FieldName.District,
  draft => draft.propertySubType !== 'HDB' && !draft.district && new InvalidDistrict()
)

class InvalidHdbEstate extends Error {}
export const ValidateHdbEstateUseCase = createValidateUseCase(
  FieldName.HdbEstate,
  draft =>
    draft.propertySubType === 'HDB' &&
    draft.projectType !== ProjectType.Verified &&
    !draft.hdbEstate &&
    new InvalidHdbEstate()
)

const withTitles: readonly BuildProfile[] = [BuildProfile.Malaysia, BuildProfile.Sembrio]

class InvalidTitleType extends Error {}
export const ValidateTitleTypeUseCase = createValidateUseCase(
  FieldName.TitleType,
  (draft, profile) =>
    withTitles.includes(profile) &&
    Boolean(draft.locationText?.trim()) &&
    !isRoom(draft) &&
    !draft.titleType?.trim() &&
    new InvalidTitleType()
)

class InvalidLandTitleType extends Error {}
export const ValidateLandTitleTypeUseCase = createValidateUseCase(
  FieldName.LandTitleType,
  draft =>
    Boolean(draft.city) &&
    isOneOf(landSubTypes, draft.propertySubType) &&
    !isRoom(draft) &&
    !draft.projectIsVerified &&
    !draft.landTitleType &&
    new InvalidLandTitleType()
)

class EmptyTenure extends Error {}
export const ValidateTenureUseCase = createValidateUseCase(
  FieldName.Tenure,
  draft =>
    !draft.projectIsVerified && isOneOf(['R', 'C'], draft.projectCategoryTypeCode) && !draft.tenure && new EmptyTenure()
)

class InvalidLeaseYearRemaining extends Error {}
export const ValidateLeaseYearRemainingUseCase = createValidateUseCase(FieldName.LeaseYearRemaining, draft => {
  const { leaseYearRemaining: entered } = draft
  if (!draft.city || draft.tenure !== 'L' || isRoom(draft) || entered === null || entered === '') return undefined
  const years = typeof entered === 'number' ? entered : Number.parseInt(entered, 10)
  return !(years >= 1 && years <= 999) && new InvalidLeaseYearRemaining()
})

class InvalidStreet extends Error {}
export const ValidateStreetUseCase = createValidateUseCase(
  FieldName.Street,
  draft => (draft.street?.length ?? 0) > 250 && new InvalidStreet()
)

class InvalidLocationText extends Error {}
export const ValidateLocationTextUseCase = createValidateUseCase(
  undefined,
  draft => (draft.locationText?.length ?? 0) > 100 && new InvalidLocationText(),
  FieldName.LocationText
)

export const ValidatePropertyNameUseCase = createValidateUseCase(
  undefined,
  draft => {
    const name = draft.propertyName?.trim() ?? ''
    if (!name) return new LocationError('EmptyPropertyName', 'location_property_name_empty_error')
    return name.length > 100 && new LocationError('PropertyNameTooLong', 'location_property_name_max_error')
  },
  FieldName.PropertyName
)

class InvalidPropertyName extends Error {
  override readonly name = 'InvalidAlternatePropertyName'
}
export const ValidateAlternatePropertyNameUseCase = createValidateUseCase(
  undefined,
  draft =>
    (draft.alternatePropertyName?.trim().length ?? 0) > 100 && new InvalidPropertyName('Invalid AlternatePropertyName'),
  FieldName.AlternatePropertyName
)

const COMPLETION_YEAR_RANGE = { min: 1850, max: 2050 } as const

export const ValidateCompletionYearUseCase = createValidateUseCase(FieldName.CompletionYear, draft => {
  const year = draft.completionYear ?? ''
  if (draft.listingTypeCode !== 'SALE' || year === '' || year === '0') return undefined
  if (!/^[0-9]{4}$/.test(year))
    return new LocationError('InvalidCompletionYearFormat', 'location_completion_year_error')
  const isInRange = Number(year) >= COMPLETION_YEAR_RANGE.min && Number(year) <= COMPLETION_YEAR_RANGE.max
  return !isInRange && new LocationError('InvalidCompletionYearRange', 'location_completion_year_range_error')
})

class InvalidPostalCode extends Error {}
export const ValidatePostalCodeUseCase = createValidateUseCase(
  FieldName.PostalCode,
  ({ postalCode }, profile) =>
    Boolean(postalCode) &&
    !new RegExp(`^[0-9]{${getPostalCodeMaxLength(profile)}}$`).test(postalCode as string) &&
    new InvalidPostalCode()
)

class InvalidTownship extends Error {}
export const ValidateTownshipUseCase = createValidateUseCase(
  FieldName.Township,
  draft =>
    draft.projectType !== ProjectType.Verified && !draft.listingInTownship && !draft.township && new InvalidTownship()
)

export const ValidateTownshipTextUseCase = createValidateUseCase(FieldName.TownshipText, draft => {
  if (draft.township !== TOWNSHIP_VALUE_OTHER.value) return undefined
  const name = draft.townshipText ?? ''
  if (!name.trim()) return new LocationError('EmptyTownshipText', 'empty_error')
  return name.length > 50 && new LocationError('TooLongTownshipText', 'location_township_text_error')
})

/**
 * Matches a plus code, a short code for a place on the map. In a full code, the first two characters are limited by the
 * range of latitudes and longitudes.
 */
const plusCode = /^(?:[23456789C][23456789CFGHJMPQRV])?[23456789CFGHJMPQRVWX]{4,6}\+[23456789CFGHJMPQRVWX]{2,3}$/

class InvalidGoogleMapsPlusCode extends Error {}
export const ValidateGoogleMapsPlusCodeUseCase = createValidateUseCase(
  FieldName.GoogleMapsPlusCode,
  ({ city, googleMapsPlusCode: code }, profile) =>
    // Thai addresses have no city.
    Boolean((city || profile === BuildProfile.Thailand) && code?.trim()) &&
    !plusCode.test(code as string) &&
    new InvalidGoogleMapsPlusCode()
)
