import { createSetUseCase, storedAsGiven } from '../createSetUseCase'
import { decimalNumber, sizeNumber, wholeNumber } from './numberText'

type NumberText = string | null

export const SetRoomTypeUseCase = storedAsGiven('code', 'updateRoomType')
export const SetHdbTypeUseCase = storedAsGiven('code', 'updateHdbType')
export const SetRoomSizeUseCase = createSetUseCase(
  (listings, { id, size }: { id: string; size?: NumberText }, profile) =>
    listings.updateRoomSize(id, sizeNumber(size, profile))
)

/** Without a size, clears its unit, too. */
export const SetFloorSizeUseCase = createSetUseCase(
  (listings, { id, size, unit }: { id: string; size?: NumberText; unit?: string | null }, profile) =>
    size ? listings.updateFloorSize(id, sizeNumber(size, profile), unit) : listings.updateFloorSize(id)
)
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

export const SetFloorLevelUseCase = storedAsGiven('floorLevel', 'updateFloorLevel')
export const SetNumberOfFloorUseCase = storedAsGiven('floor', 'updateNumberOfFloor')
export const SetUnitBlockUseCase = storedAsGiven('block', 'updateAddressBlock')
export const SetUnitFloorUseCase = storedAsGiven('floor', 'updateAddressFloor')
export const SetUnitNumberUseCase = storedAsGiven('unit', 'updateAddressUnit')
export const SetMaskUnitNumberUseCase = storedAsGiven('mask', 'updateMaskUnitNumber')

export const SetSellerResidencyUseCase = storedAsGiven('residency', 'updateSellerResidency')
export const SetSellerEthnicUseCase = storedAsGiven('ethnic', 'updateSellerEthnic')
export const SetQuotaSprUseCase = storedAsGiven('hasQuotaSpr', 'updateQuotaSpr')
export const SetQuotaEthnicUseCase = storedAsGiven('hasQuotaEthnic', 'updateQuotaEthnic')

export const SetTenantGenderUseCase = storedAsGiven('gender', 'updateTenantGender')
export const SetOwnerStayUseCase = storedAsGiven('ownerStay', 'updateOwnerStays')
export const SetCookingRuleUseCase = storedAsGiven('type', 'updateCookingType')
export const SetPetAllowedUseCase = storedAsGiven('petAllowed', 'updatePetFriendly')
export const SetWifiIncludedUseCase = storedAsGiven('wifiIncluded', 'updateWifiIncluded')
export const SetUtilitiesIncludedUseCase = storedAsGiven('utilitiesIncluded', 'updateUtilitiesIncluded')
export const SetVisitorsAllowedUseCase = storedAsGiven('visitorsAllowed', 'updateVisitorsAllowed')
export const SetTenantEligibilityUseCase = storedAsGiven('tenantEligibility', 'updateTenantEligibility')

export const SetFurnishingUseCase = storedAsGiven('furnishing', 'updateFurnishing')
export const SetConditionUseCase = storedAsGiven('condition', 'updateCondition')

/** The hours also determine whether there is central air conditioning at all. */
export const SetAirConUseCase = createSetUseCase((listings, { id, aircon }: { id: string; aircon?: string | null }) =>
  aircon ? listings.updateCentralAirconHours(id, aircon, aircon !== '0') : listings.updateCentralAirconHours(id)
)

export const SetRampUseCase = storedAsGiven('ramp', 'updateRamp')
export const SetHighCeilingUseCase = storedAsGiven('isHighCeiling', 'updateIsHighCeiling')
export const SetCeilingHeightUseCase = createSetUseCase(
  (listings, { id, ceilingHeight }: { id: string; ceilingHeight?: NumberText }) =>
    listings.updateCeilingHeight(id, decimalNumber(ceilingHeight))
)
export const SetFloorLoadingCategoryUseCase = storedAsGiven('category', 'updateFloorLoadingCategory')
export const SetFloorLoadingCapacityUseCase = createSetUseCase(
  (listings, { id, capacity }: { id: string; capacity?: NumberText }) =>
    listings.updateFloorLoadingCapacity(id, wholeNumber(capacity))
)

export const SetElectricityPhaseUseCase = storedAsGiven('phase', 'updateElectricityPhase')
export const SetElectricitySupplyUseCase = createSetUseCase(
  (listings, { id, supply }: { id: string; supply?: NumberText }) =>
    listings.updateElectricitySupply(id, wholeNumber(supply))
)
export const SetLiftCapacityUseCase = createSetUseCase(
  (listings, { id, capacity }: { id: string; capacity?: NumberText }) =>
    listings.updateLiftCapacity(id, wholeNumber(capacity))
)
export const SetParkingFeeUseCase = storedAsGiven('fee', 'updateParkingFee')
