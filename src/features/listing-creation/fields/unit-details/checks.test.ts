/*
 * Runs the validation use cases of the unit details against a table of markets and draft fields.
 * The sample drafts build on one another by spreading, and a row adds only the fields that its
 * case is about. `errorOf` gets the use case picked by name, the market and the fields, and its
 * result is compared with the expected error code. Rules differ by market, property and listing
 * type, so many rows vary just one of these or one value.
 */
import type { BuildProfile } from '@platform/build/BuildProfile'
import { errorOf, type Fields } from '../testing/errorOf'
import * as allChecks from './validateUseCases'

/**
 * Base of the other drafts, so a change here reaches them too. It has no `unitDetails` fields and
 * so acts as an unanswered form: checks of required fields fail until a row adds a value.
 */
const flat = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE', propertyType: 'N', propertySubType: 'CONDO' }
/**
 * Renting a single room swaps the rules: the bedroom check passes without an answer, while room
 * type, number of tenants and gender are required.
 */
const room = { ...flat, listingTypeCode: 'RENT', unitDetailsRentalType: 'ROOM' }
/**
 * Still a sale, as `listingTypeCode` comes from `flat`. The bathroom check skips it in `sg` but
 * not in `my` and `th`.
 */
const office = { ...flat, projectCategoryTypeCode: 'C', propertyType: 'C', propertySubType: 'OFF' }
/**
 * The subtype alone decides here: the ramp check applies to `FAC` and not to `OFF`.
 */
const factory = { ...office, propertySubType: 'FAC' }
const publicFlat = { ...flat, propertyType: 'H', propertySubType: 'HDB' }
/**
 * A land width without a length is an error here, but is ignored for `flat`.
 */
const house = { ...flat, propertyType: 'L', propertySubType: 'TERRA' }
/**
 * Needs a land area, which `house` may leave out.
 */
const land = { ...house, propertySubType: 'BLAND' }

const checks = { ...allChecks }
/**
 * Limits the first column to exported names that start with `Validate`, so a misspelt check or an
 * export such as `minimumFloorSizes` is a type error.
 */
type Check = Extract<keyof typeof checks, `Validate${string}`>

// An expected value of undefined means that the check passes, either because the answer is valid
// or because the field doesn't apply. Some rows guard answers that are easily taken for none: -1
// bedrooms, 0 bathrooms, and `false` for the ramp or the SPR quota. Others sit on both sides of a
// limit: in `sg`, a floor size of 49 is too small and 50 passes.
test.each<[Check, BuildProfile, Fields, string | undefined]>([
  ['ValidateBedroomUseCase', 'sg', flat, 'InvalidBedroom'],
  ['ValidateBedroomUseCase', 'sg', { ...flat, unitDetailsBedrooms: -1 }, undefined],
  ['ValidateBedroomUseCase', 'sg', room, undefined],
  ['ValidateBathroomUseCase', 'sg', flat, 'InvalidBathroom'],
  ['ValidateBathroomUseCase', 'sg', { ...flat, unitDetailsBathrooms: 0 }, undefined],
  ['ValidateBathroomUseCase', 'sg', office, undefined],
  ['ValidateBathroomUseCase', 'my', office, 'InvalidBathroom'],
  ['ValidateBathroomUseCase', 'th', office, 'InvalidBathroom'],
  ['ValidateRoomTypeUseCase', 'my', room, 'InvalidRoomType'],
  ['ValidateRoomSizeUseCase', 'my', { ...room, unitDetailsRoomSizeValue: 0 }, 'InvalidRoomSize'],
  ['ValidateMaxTenantUseCase', 'my', room, 'EmptyMaxTenant'],
  ['ValidateTenantGenderUseCase', 'my', room, 'EmptyTenantGender'],
  ['ValidateTenantGenderUseCase', 'my', flat, undefined],
  ['ValidateHdbTypeUseCase', 'sg', publicFlat, 'EmptyHdbType'],

  ['ValidateFloorSizeUseCase', 'sg', flat, 'empty_error'],
  ['ValidateFloorSizeUseCase', 'sg', { ...flat, unitDetailsFloorSizeValue: 49 }, 'min_floor_size_error'],
  ['ValidateFloorSizeUseCase', 'sg', { ...flat, unitDetailsFloorSizeValue: 50 }, undefined],
  ['ValidateFloorSizeUseCase', 'sg', { ...flat, listingTypeCode: null }, 'empty_error'],
  ['ValidateFloorSizeUseCase', 'sg', { ...flat, listingTypeCode: 'OPT' }, undefined],
  ['ValidateFloorSizeUseCase', 'sembrio', { ...flat, unitDetailsFloorSizeValue: 19 }, 'min_floor_size_error'],
  ['ValidateFloorSizeUseCase', 'my', { ...flat, propertySubType: 'OTHER' }, undefined],
  ['ValidateFloorSizeUseCase', 'th', { ...flat, unitDetailsFloorSizeValue: 1 }, undefined],
  ['ValidateFloorSizeDimensionUseCase', 'my', { ...flat, unitDetailsFloorWidthValue: 10 }, 'EmptyFloorSizeLength'],
  ['ValidateFloorSizeDimensionUseCase', 'my', { ...flat, unitDetailsFloorLengthValue: 10 }, 'EmptyFloorSizeWidth'],
  ['ValidateFloorSizeDimensionUseCase', 'my', flat, undefined],
  ['ValidateLandAreaUseCase', 'my', land, 'EmptyLandArea'],
  ['ValidateLandAreaUseCase', 'my', { ...land, unitDetailsLandSizeValue: 0.5 }, undefined],
  ['ValidateLandAreaUseCase', 'my', house, undefined],
  ['ValidateLandAreaDimensionUseCase', 'my', { ...house, unitDetailsLandWidthValue: 10 }, 'EmptyLandAreaLength'],
  ['ValidateLandAreaDimensionUseCase', 'my', { ...house, unitDetailsLandLengthValue: 10 }, 'EmptyLandAreaWidth'],
  ['ValidateLandAreaDimensionUseCase', 'my', { ...flat, unitDetailsLandWidthValue: 10 }, undefined],

  ['ValidateSellerResidencyUseCase', 'sg', publicFlat, 'EmptySellerResidency'],
  ['ValidateQuotaEthnicUseCase', 'sg', { ...publicFlat, unitDetailsQuotaEthnic: true }, 'EmptyQuotaEthnic'],
  ['ValidateQuotaSprUseCase', 'sg', { ...publicFlat, unitDetailsSellerResidency: 'SPR' }, 'EmptyQuotaSpr'],
  [
    'ValidateQuotaSprUseCase',
    'sg',
    { ...publicFlat, unitDetailsSellerResidency: 'SPR', unitDetailsQuotaSpr: false },
    undefined
  ],
  ['ValidateQuotaSprUseCase', 'sg', { ...publicFlat, unitDetailsSellerResidency: 'SC' }, undefined],

  ['ValidateFurnishingUseCase', 'sg', flat, 'EmptyFurnishing'],
  ['ValidateFurnishingUseCase', 'my', { ...flat, propertySubType: 'OTHER' }, 'EmptyFurnishing'],
  ['ValidateFurnishingUseCase', 'th', flat, undefined],
  ['ValidateConditionUseCase', 'sg', office, 'EmptyCondition'],
  ['ValidateConditionUseCase', 'my', office, 'EmptyCondition'],
  ['ValidateConditionUseCase', 'my', { ...office, propertySubType: 'OTHER' }, undefined],
  ['ValidateConditionUseCase', 'th', office, undefined],
  ['ValidateRampUseCase', 'sg', factory, 'EmptyRamp'],
  ['ValidateRampUseCase', 'sg', { ...factory, unitDetailsRamp: false }, undefined],
  ['ValidateRampUseCase', 'sg', office, undefined],
  ['ValidateHighCeilingUseCase', 'sg', factory, 'EmptyHighCeiling'],
  [
    'ValidateHighCeilingUseCase',
    'sg',
    { ...factory, unitDetailsIsHighCeiling: true, unitDetailsCeilingHeight: 100 },
    'InvalidCeilingHeight'
  ],
  [
    'ValidateHighCeilingUseCase',
    'sg',
    { ...factory, unitDetailsIsHighCeiling: true, unitDetailsCeilingHeight: 99 },
    undefined
  ],
  [
    'ValidateHighCeilingUseCase',
    'sg',
    { ...factory, unitDetailsIsHighCeiling: false, unitDetailsCeilingHeight: 150 },
    undefined
  ],
  ['ValidateFloorLoadingCategoryUseCase', 'sg', { ...factory, propertySubType: 'WAR' }, 'EmptyFloorLoadingCategory'],
  ['ValidatePropertyUseUseCase', 'sg', factory, 'EmptyPropertyUse'],
  ['ValidatePropertyUseUseCase', 'sg', { ...factory, propertySubType: 'WAR' }, undefined]
])('%s in %s, %j: %s', async (check, market, fields, expected) => {
  // `toBe(undefined)` makes a row without an error code fail as soon as its check reports one.
  expect(await errorOf(checks[check], market, fields)).toBe(expected)
})
