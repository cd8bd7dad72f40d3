import { FieldName } from '@core/database/FieldName'
import type { FieldConfig } from '@core/database/fieldRules'
import { visibilityIn } from './isFieldVisible'

/** The flags that the saves read, with the fields behind them; of a group one is enough. */
const fieldsOf = {
  isAddressBlockVisible: [FieldName.LocationAddressBlock],
  isAddressFloorVisible: [FieldName.LocationAddressFloor],
  isAddressUnitVisible: [FieldName.LocationAddressUnit],
  isAirConVisible: [FieldName.UnitDetailsCentralAirconHours],
  isAreaVisible: [FieldName.Area],
  isAuctionVisible: [FieldName.AuctionDateToggled],
  isBathroomVisible: [FieldName.UnitDetailsBathrooms],
  isBedroomVisible: [FieldName.UnitDetailsBedrooms],
  isBuildingDetailsVisible: [
    FieldName.UnitDetailsRamp,
    FieldName.UnitDetailsIsHighCeiling,
    FieldName.UnitDetailsFloorLoadingCategory,
    FieldName.UnitDetailsFloorLoadingCapacity
  ],
  isBumiLotVisible: [FieldName.BumiLot],
  isCityVisible: [FieldName.City],
  isCompletionYearVisible: [FieldName.CompletionYear],
  isConditionVisible: [FieldName.UnitDetailsCondition],
  isDirectionVisible: [FieldName.Direction],
  isDistrictVisible: [FieldName.District],
  isElectricityVisible: [FieldName.UnitDetailsElectricityPhase, FieldName.UnitDetailsElectricitySupply],
  isExtraroomVisible: [FieldName.UnitDetailsExtrarooms],
  isFloorLevelVisible: [FieldName.UnitDetailsFloorLevel],
  isFurnishingVisible: [FieldName.UnitDetailsFurnishing],
  isHDBVisible: [FieldName.HdbEstate],
  isHdbTypeVisible: [FieldName.UnitDetailsHdbTypeCode],
  isLandTitleTypeVisible: [FieldName.LandTitleType],
  isLiftVisible: [
    FieldName.UnitDetailsLiftCargo,
    FieldName.UnitDetailsLiftTotalPassenger,
    FieldName.UnitDetailsLiftCapacity
  ],
  isMaskUnitNumberVisible: [FieldName.LocationMaskUnitNumber],
  isMaskedLocationVisible: [FieldName.MaskLocation],
  isNumberOfFloorVisible: [FieldName.ProjectFloors],
  isParkingFeeVisible: [FieldName.ParkingFee],
  isParkingVisible: [FieldName.UnitDetailsParkingSpots, FieldName.ParkingFee],
  isPostalCodeVisible: [FieldName.PostalCode],
  isProjectLocationIdVisible: [FieldName.ProjectLocationId],
  isPropertyAlternateNameVisible: [FieldName.AlternatePropertyName],
  isPropertyFacilitiesVisible: [FieldName.PropertyFacilities],
  isPropertyNameVisible: [FieldName.PropertyName],
  isPropertySubTypeVisible: [FieldName.PropertySubType],
  isPropertyUnitTypeVisible: [FieldName.PropertyUnitType],
  isPropertyUseVisible: [FieldName.UnitDetailsPropertyUse],
  isReferenceNoteVisible: [FieldName.ReferenceNote],
  isReferenceNumberVisible: [FieldName.ReferenceNumber],
  isRegionVisible: [FieldName.Region],
  isRentalTypeVisible: [FieldName.UnitDetailsRentalType],
  isRoomTypeVisible: [FieldName.UnitDetailsRoomType],
  isSellerInfoVisible: [
    FieldName.UnitDetailsSellerResidency,
    FieldName.UnitDetailsQuotaSpr,
    FieldName.UnitDetailsQuotaEthnic
  ],
  isStateVisible: [FieldName.State],
  isStreetVisible: [FieldName.Street],
  isTenancyVisible: [
    FieldName.UnitDetailsMaxTenants,
    FieldName.UnitDetailsTenantGender,
    FieldName.UnitDetailsOwnerStays,
    FieldName.UnitDetailsPetFriendly,
    FieldName.UnitDetailsWifiIncluded,
    FieldName.UnitDetailsUtilitiesIncluded,
    FieldName.UnitDetailsVisitorsAllowed
  ],
  isTenantEligibilityVisible: [FieldName.UnitDetailsTenantEligibility],
  isTenureVisible: [FieldName.Tenure],
  isTitleTypeVisible: [FieldName.TitleType],
  isTownshipTextVisible: [FieldName.TownshipText],
  isTownshipVisible: [FieldName.Township],
  isUnitFeaturesVisible: [FieldName.UnitDetailsFeatures]
} as const satisfies Record<string, readonly FieldName[]>

type FlagOf<F extends FieldName> = `is${Capitalize<F>}Visible`

/** Each field under its own name, and the groups and fields that the saves know by another one. */
export type FieldsVisibility = Readonly<Record<keyof typeof fieldsOf | FlagOf<FieldName>, boolean>>

export const flagOf = <F extends FieldName>(field: F) =>
  `is${field.charAt(0).toUpperCase()}${field.slice(1)}Visible` as FlagOf<F>

const fields = Object.values(FieldName)
const groups = Object.entries(fieldsOf)

export function fieldsVisibility(
  draft: object | null | undefined,
  config: readonly FieldConfig[] | null | undefined
): FieldsVisibility {
  const isVisible = visibilityIn(draft as Record<string, unknown> | null | undefined, config)
  const flags: Record<string, boolean> = {}
  for (const field of fields) flags[flagOf(field)] = isVisible(field)
  for (const [flag, members] of groups) flags[flag] = members.some(isVisible)
  return flags as FieldsVisibility
}
