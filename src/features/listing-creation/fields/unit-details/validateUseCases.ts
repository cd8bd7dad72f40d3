/*
 * Holds the rules that decide whether the unit details of a draft are complete and within range.
 * Each use case pairs a field name with a callback that returns an error for a bad value, and
 * false or undefined otherwise. Most callbacks first ask whether the field applies to the
 * category, sub-type, rental type or market, and then look at the value. The small predicates and
 * lists of sub-types near the top are shared between the rules, so changing one can affect several
 * fields.
 */
import { FieldName } from '@core/database/FieldName'
import { BuildProfile } from '@platform/build/BuildProfile'
import { landSubTypes } from '../../draft/locationConstants'
import type { TextKey } from '../../texts/useTexts'
import { createValidateUseCase, type Draft } from '../createValidateUseCase'

const { Singapore, Malaysia, Sembrio, Thailand } = BuildProfile

/** Codes of property sub-types for which a field is optional, by market. */
type SubTypes = Record<BuildProfile, readonly string[]>
/**
 * Sembrio shares Malaysia's list. Thailand has no exempt sub-types unless a third list is given.
 */
const byMarket = (
  singapore: readonly string[],
  malaysia: readonly string[],
  thailand: readonly string[] = []
): SubTypes => ({
  [Singapore]: singapore,
  [Malaysia]: malaysia,
  [Sembrio]: malaysia,
  [Thailand]: thailand
})

/**
 * A draft without a sub-type is in no list. Fields with exemptions therefore stay required for it,
 * and fields required only for certain sub-types stay optional.
 */
const isOneOf = (subTypes: readonly string[], { propertySubType }: Draft) =>
  propertySubType !== null && subTypes.includes(propertySubType)
const isHome = (draft: Draft) => draft.projectCategoryTypeCode === 'R'
const isRoom = (draft: Draft) => draft.unitDetailsRentalType === 'ROOM'
const isIndustrial = (draft: Draft) => isOneOf(['FAC', 'LIGHT', 'WAR'], draft)
/**
 * All three conditions must hold, so the seller's fields are not asked for when the same kind of
 * home is rented out.
 */
const isPublicHousingSale = (draft: Draft) =>
  isHome(draft) && draft.listingTypeCode === 'SALE' && draft.propertySubType === 'HDB'

const landOfSingapore = ['RLAND', 'CLAND', 'CBLOC']
/**
 * Also used by the check of floor dimensions, which applies it in every market.
 */
const landOfMalaysia = [...landSubTypes, 'OTHER']
const withoutRooms = byMarket(landOfSingapore, landOfMalaysia, ['LAND'])

class InvalidBedroom extends Error {}
/**
 * Both null and 0 count as empty. A stored -1, which the counter gives on its first press, is
 * truthy and passes.
 */
export const ValidateBedroomUseCase = createValidateUseCase(
  FieldName.UnitDetailsBedrooms,
  draft =>
    isHome(draft) &&
    !isRoom(draft) &&
    !isOneOf(['BLAND', 'RLAND', 'LAND'], draft) &&
    !draft.unitDetailsBedrooms &&
    new InvalidBedroom()
)

class InvalidBathroom extends Error {}
export const ValidateBathroomUseCase = createValidateUseCase(FieldName.UnitDetailsBathrooms, (draft, profile) => {
  // Compares with null, because 0 bathrooms is a valid answer, unlike 0 bedrooms.
  if (draft.unitDetailsBathrooms !== null) return undefined
  // Thai homes need a number even if their sub-type is 'LAND', which withoutRooms would otherwise
  // exempt.
  const isThaiHome = profile === Thailand && isHome(draft)
  const isOffice = profile === Singapore && draft.projectCategoryTypeCode === 'C'
  // In Singapore, an unanswered 'HDB' in category 'R' gets the error. 'RLAND' passes because it is
  // in the list, and anything in category 'C' passes because of isOffice.
  return (isThaiHome || (!isOffice && !isOneOf(withoutRooms[profile], draft))) && new InvalidBathroom()
})

class InvalidRoomType extends Error {}
export const ValidateRoomTypeUseCase = createValidateUseCase(
  FieldName.UnitDetailsRoomType,
  draft => isRoom(draft) && !draft.unitDetailsRoomType && new InvalidRoomType()
)

class InvalidRoomSize extends Error {}
/**
 * A size of 0 counts as empty too.
 */
export const ValidateRoomSizeUseCase = createValidateUseCase(
  FieldName.UnitDetailsRoomSizeValue,
  draft => isRoom(draft) && !draft.unitDetailsRoomSizeValue && new InvalidRoomSize()
)

class EmptyHdbType extends Error {}
export const ValidateHdbTypeUseCase = createValidateUseCase(
  FieldName.UnitDetailsHdbTypeCode,
  draft => draft.propertySubType === 'HDB' && !draft.unitDetailsHdbTypeCode && new EmptyHdbType()
)

/** Error messages of the check. Each is the key of the text to show. */
export const FloorSizeErrorKey = {
  Empty: 'empty_error',
  MinSizeNotReached: 'min_floor_size_error'
} as const satisfies Record<string, TextKey>

/**
 * The smallest accepted values: in Singapore 50 passes and 49 doesn't. They are compared with the
 * stored number without converting units.
 */
export const minimumFloorSizes: Record<BuildProfile, number> = {
  [Singapore]: 50,
  [Malaysia]: 20,
  [Sembrio]: 20,
  [Thailand]: 1
}

export const ValidateFloorSizeUseCase = createValidateUseCase(FieldName.UnitDetailsFloorSizeValue, (draft, profile) => {
  // A draft without a listing type is treated as a sale, so its floor size stays required. Other
  // types than sale and rent make the size optional in Singapore and skip the minimum as well.
  const isOption = profile === Singapore && !['SALE', 'RENT'].includes(draft.listingTypeCode || 'SALE')
  if (isRoom(draft) || isOption || isOneOf(withoutRooms[profile], draft)) return undefined
  const size = draft.unitDetailsFloorSizeValue
  // Catches 0 as well as null, so a size of 0 is reported as empty and not as too small.
  if (!size) return new Error(FloorSizeErrorKey.Empty)
  return size < minimumFloorSizes[profile] && new Error(FloorSizeErrorKey.MinSizeNotReached)
})

export class EmptyFloorSizeWidth extends Error {}
export class EmptyFloorSizeLength extends Error {}
/**
 * Length and width must be given together or not at all. A width of 10 without a length gives
 * EmptyFloorSizeLength, and the reverse gives EmptyFloorSizeWidth. As 0 counts as not given, two
 * zeros pass.
 */
export const ValidateFloorSizeDimensionUseCase = createValidateUseCase(FieldName.UnitDetailsFloorWidthValue, draft => {
  if (isRoom(draft) || isOneOf(landOfMalaysia, draft)) return undefined
  const { unitDetailsFloorWidthValue: width, unitDetailsFloorLengthValue: length } = draft
  if (length && !width) return new EmptyFloorSizeWidth()
  return Boolean(width) && !length && new EmptyFloorSizeLength()
})

const plots = [...landSubTypes, 'CBLOC', 'LAND']

class EmptyLandArea extends Error {}
/**
 * The only sub-types that need a land area are the plots. Null is read as 0, and only a size above
 * 0 passes.
 */
export const ValidateLandAreaUseCase = createValidateUseCase(
  FieldName.UnitDetailsLandSizeUom,
  draft => isOneOf(plots, draft) && !((draft.unitDetailsLandSizeValue ?? 0) > 0) && new EmptyLandArea()
)

export class EmptyLandAreaWidth extends Error {}
export class EmptyLandAreaLength extends Error {}
/**
 * Follows the same both-or-neither rule as the floor, but exempts other sub-types.
 */
export const ValidateLandAreaDimensionUseCase = createValidateUseCase(FieldName.UnitDetailsLandWidthValue, draft => {
  if (isRoom(draft) || isOneOf(['CONDO', 'SRES', 'FLAT', 'APT'], draft)) return undefined
  const { unitDetailsLandWidthValue: width, unitDetailsLandLengthValue: length } = draft
  if (length && !width) return new EmptyLandAreaWidth()
  return Boolean(width) && !length && new EmptyLandAreaLength()
})

class EmptySellerResidency extends Error {}
export const ValidateSellerResidencyUseCase = createValidateUseCase(
  FieldName.UnitDetailsSellerResidency,
  draft => isPublicHousingSale(draft) && !draft.unitDetailsSellerResidency && new EmptySellerResidency()
)

class EmptyQuotaSpr extends Error {}
/**
 * Asked only if the seller's residency is 'SPR'. False is a valid answer, so only null is
 * rejected.
 */
export const ValidateQuotaSprUseCase = createValidateUseCase(
  FieldName.UnitDetailsQuotaSpr,
  draft =>
    isPublicHousingSale(draft) &&
    draft.unitDetailsSellerResidency === 'SPR' &&
    draft.unitDetailsQuotaSpr === null &&
    new EmptyQuotaSpr()
)

class EmptyQuotaEthnic extends Error {}
/**
 * Also fails while the residency is empty, even if the quota has been answered. A public housing
 * sale without a residency therefore gets this error along with EmptySellerResidency.
 */
export const ValidateQuotaEthnicUseCase = createValidateUseCase(
  FieldName.UnitDetailsQuotaEthnic,
  draft =>
    isPublicHousingSale(draft) &&
    (!draft.unitDetailsSellerResidency || draft.unitDetailsQuotaEthnic === null) &&
    new EmptyQuotaEthnic()
)

class EmptyMaxTenant extends Error {}
export const ValidateMaxTenantUseCase = createValidateUseCase(
  FieldName.UnitDetailsMaxTenants,
  draft => isRoom(draft) && !draft.unitDetailsMaxTenants && new EmptyMaxTenant()
)

class EmptyTenantGender extends Error {}
export const ValidateTenantGenderUseCase = createValidateUseCase(
  FieldName.UnitDetailsTenantGender,
  draft => isRoom(draft) && !draft.unitDetailsTenantGender && new EmptyTenantGender()
)

/**
 * Thailand's list stays empty, which has no effect because the rule below skips that market.
 */
const unfurnished = byMarket(landOfSingapore, landSubTypes)

class EmptyFurnishing extends Error {}
export const ValidateFurnishingUseCase = createValidateUseCase(
  FieldName.UnitDetailsFurnishing,
  (draft, profile) =>
    profile !== Thailand &&
    isHome(draft) &&
    !isOneOf(unfurnished[profile], draft) &&
    !draft.unitDetailsFurnishing &&
    new EmptyFurnishing()
)

class EmptyRamp extends Error {}
/**
 * Only null is an error, because having no ramp is an answer.
 */
export const ValidateRampUseCase = createValidateUseCase(
  FieldName.UnitDetailsRamp,
  draft => isIndustrial(draft) && draft.unitDetailsRamp === null && new EmptyRamp()
)

/**
 * The limit itself is allowed: 99 passes and 99.5 doesn't.
 */
export const MAX_CEILING_HEIGHT = 99

class EmptyHighCeiling extends Error {}
class InvalidCeilingHeight extends Error {
  /**
   * Subclasses inherit the name 'Error', so this makes the error recognisable by its name.
   */
  override readonly name = 'InvalidCeilingHeight'
}
export const ValidateHighCeilingUseCase = createValidateUseCase(FieldName.UnitDetailsIsHighCeiling, draft => {
  const { unitDetailsIsHighCeiling: isHigh, unitDetailsCeilingHeight: height } = draft
  if (!isIndustrial(draft)) return undefined
  if (isHigh === null) return new EmptyHighCeiling()
  // The height is optional: null is read as 0 and passes. If the ceiling isn't high, a stored
  // height is ignored.
  return isHigh && (height ?? 0) > MAX_CEILING_HEIGHT && new InvalidCeilingHeight()
})

class EmptyFloorLoadingCategory extends Error {}
/**
 * Compares with null, so any stored category passes.
 */
export const ValidateFloorLoadingCategoryUseCase = createValidateUseCase(
  FieldName.UnitDetailsFloorLoadingCategory,
  draft => isIndustrial(draft) && draft.unitDetailsFloorLoadingCategory === null && new EmptyFloorLoadingCategory()
)

class EmptyPropertyUse extends Error {}
/**
 * Narrower than isIndustrial, because 'WAR' needs no property use.
 */
export const ValidatePropertyUseUseCase = createValidateUseCase(
  FieldName.UnitDetailsPropertyUse,
  draft => isOneOf(['FAC', 'LIGHT'], draft) && !draft.unitDetailsPropertyUse && new EmptyPropertyUse()
)

const withoutCondition = byMarket(landOfSingapore, ['CLAND', 'ALAND', 'ILAND', 'OTHER'])

class EmptyCondition extends Error {}
/**
 * Concerns listings other than homes, outside Thailand. Singapore narrows this further to category
 * 'C', while Malaysia and Sembrio ask in every other category, except for the sub-types in their
 * list.
 */
export const ValidateConditionUseCase = createValidateUseCase(
  FieldName.UnitDetailsCondition,
  (draft, profile) =>
    profile !== Thailand &&
    !isHome(draft) &&
    (profile !== Singapore || draft.projectCategoryTypeCode === 'C') &&
    !isOneOf(withoutCondition[profile], draft) &&
    draft.unitDetailsCondition === null &&
    new EmptyCondition()
)
