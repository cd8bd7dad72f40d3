/*
 * Defines how each value of the unit details is written to the listing. Values that need no
 * conversion go through createPassThroughUseCase, which is given an input property and the name of
 * an update method. Typed numbers go through createSetUseCase with a callback that parses the text
 * first, and some callbacks use the market's profile to decide about decimals.
 */
import { createPassThroughUseCase, createSetUseCase } from '../createSetUseCase'
import { decimalNumber, sizeNumber, wholeNumber } from './numberText'

/**
 * Text as typed. Undefined isn't listed, because the inputs below make these properties optional.
 */
type NumberText = string | null

/**
 * The first argument must be the key under which the atom's input function puts the value. For
 * this one, roomAtoms builds { id, code }.
 */
export const SetRoomTypeUseCase = createPassThroughUseCase('code', 'updateRoomType')
export const SetHdbTypeUseCase = createPassThroughUseCase('code', 'updateHdbType')
/**
 * The market decides about decimals: '32.5' becomes 32.5 in Thailand and 32 elsewhere. Text
 * without a number, such as '-', becomes undefined, which clears the size.
 */
export const SetRoomSizeUseCase = createSetUseCase(
  (listings, { id, size }: { id: string; size?: NumberText }, profile) =>
    listings.updateRoomSize(id, sizeNumber(size, profile))
)

/** Stores the floor size with its unit. Without a size, clears both. */
export const SetFloorSizeUseCase = createSetUseCase(
  (listings, { id, size, unit }: { id: string; size?: NumberText; unit?: string | null }, profile) =>
    size ? listings.updateFloorSize(id, sizeNumber(size, profile), unit) : listings.updateFloorSize(id)
)
/**
 * Lengths and widths are whole numbers in every market, Thailand included, so '12.9' is stored as
 * 12. Empty text gives undefined, but '0' gives a real 0.
 */
export const SetFloorSizeLengthUseCase = createSetUseCase(
  (listings, { id, length }: { id: string; length?: NumberText }) => listings.updateFloorLength(id, wholeNumber(length))
)
export const SetFloorSizeWidthUseCase = createSetUseCase(
  (listings, { id, width }: { id: string; width?: NumberText }) => listings.updateFloorWidth(id, wholeNumber(width))
)
export const SetLandAreaLengthUseCase = createSetUseCase(
  (listings, { id, length }: { id: string; length?: NumberText }) => listings.updateLandLength(id, wholeNumber(length))
)
export const SetLandAreaWidthUseCase = createSetUseCase((listings, { id, width }: { id: string; width?: NumberText }) =>
  listings.updateLandWidth(id, wholeNumber(width))
)

export const SetFloorLevelUseCase = createPassThroughUseCase('floorLevel', 'updateFloorLevel')
/**
 * Handed on without parsing, unlike the sizes above.
 */
export const SetNumberOfFloorUseCase = createPassThroughUseCase('floor', 'updateNumberOfFloor')
export const SetUnitBlockUseCase = createPassThroughUseCase('block', 'updateAddressBlock')
export const SetUnitFloorUseCase = createPassThroughUseCase('floor', 'updateAddressFloor')
export const SetUnitNumberUseCase = createPassThroughUseCase('unit', 'updateAddressUnit')
export const SetMaskUnitNumberUseCase = createPassThroughUseCase('mask', 'updateMaskUnitNumber')

export const SetSellerResidencyUseCase = createPassThroughUseCase('residency', 'updateSellerResidency')
export const SetSellerEthnicUseCase = createPassThroughUseCase('ethnic', 'updateSellerEthnic')
/**
 * The quota answers are booleans. False has to reach the listing as false, because null would
 * count as unanswered.
 */
export const SetQuotaSprUseCase = createPassThroughUseCase('hasQuotaSpr', 'updateQuotaSpr')
export const SetQuotaEthnicUseCase = createPassThroughUseCase('hasQuotaEthnic', 'updateQuotaEthnic')

export const SetTenantGenderUseCase = createPassThroughUseCase('gender', 'updateTenantGender')
export const SetOwnerStayUseCase = createPassThroughUseCase('ownerStay', 'updateOwnerStays')
/**
 * The input key is 'type', although the field is a cooking rule. The atom in tenancyAtoms builds
 * the same key.
 */
export const SetCookingRuleUseCase = createPassThroughUseCase('type', 'updateCookingType')
export const SetPetAllowedUseCase = createPassThroughUseCase('petAllowed', 'updatePetFriendly')
export const SetWifiIncludedUseCase = createPassThroughUseCase('wifiIncluded', 'updateWifiIncluded')
export const SetUtilitiesIncludedUseCase = createPassThroughUseCase('utilitiesIncluded', 'updateUtilitiesIncluded')
export const SetVisitorsAllowedUseCase = createPassThroughUseCase('visitorsAllowed', 'updateVisitorsAllowed')
export const SetTenantEligibilityUseCase = createPassThroughUseCase('tenantEligibility', 'updateTenantEligibility')

export const SetFurnishingUseCase = createPassThroughUseCase('furnishing', 'updateFurnishing')
export const SetConditionUseCase = createPassThroughUseCase('condition', 'updateCondition')

/** Stores the hours of air conditioning, which also determine whether there is central air conditioning at all. */
export const SetAirConUseCase = createSetUseCase((listings, { id, aircon }: { id: string; aircon?: string | null }) =>
  aircon ? listings.updateCentralAirconHours(id, aircon, aircon !== '0') : listings.updateCentralAirconHours(id)
)

export const SetRampUseCase = createPassThroughUseCase('ramp', 'updateRamp')
export const SetHighCeilingUseCase = createPassThroughUseCase('isHighCeiling', 'updateIsHighCeiling')
/**
 * Heights keep their decimals in every market, so '3.5' is stored as 3.5 without asking for the
 * profile.
 */
export const SetCeilingHeightUseCase = createSetUseCase(
  (listings, { id, ceilingHeight }: { id: string; ceilingHeight?: NumberText }) =>
    listings.updateCeilingHeight(id, decimalNumber(ceilingHeight))
)
export const SetFloorLoadingCategoryUseCase = createPassThroughUseCase('category', 'updateFloorLoadingCategory')
/**
 * Expects plain digits without separators, because parsing stops at the first other character:
 * '1500' gives 1500, but '1,500' would give 1.
 */
export const SetFloorLoadingCapacityUseCase = createSetUseCase(
  (listings, { id, capacity }: { id: string; capacity?: NumberText }) =>
    listings.updateFloorLoadingCapacity(id, wholeNumber(capacity))
)

export const SetElectricityPhaseUseCase = createPassThroughUseCase('phase', 'updateElectricityPhase')
/**
 * Parsed like the loading capacity. Text that doesn't start with a digit gives undefined rather
 * than NaN.
 */
export const SetElectricitySupplyUseCase = createSetUseCase(
  (listings, { id, supply }: { id: string; supply?: NumberText }) =>
    listings.updateElectricitySupply(id, wholeNumber(supply))
)
export const SetLiftCapacityUseCase = createSetUseCase(
  (listings, { id, capacity }: { id: string; capacity?: NumberText }) =>
    listings.updateLiftCapacity(id, wholeNumber(capacity))
)
/**
 * The fee isn't parsed, so the caller's value goes to the listing as it is.
 */
export const SetParkingFeeUseCase = createPassThroughUseCase('fee', 'updateParkingFee')
