import { FieldName } from '@core/database/FieldName'
import type { FieldConfig } from '@core/database/fieldRules'
import { visibilityIn } from './isFieldVisible'

/**
 * Visibility flags that aren't named after their field. A flag that is used for several fields is mapped to the one
 * with the fewest conditions for being visible.
 */
const fieldOf = {
  isAddressBlockVisible: FieldName.LocationAddressBlock,
  isAddressFloorVisible: FieldName.LocationAddressFloor,
  isAddressUnitVisible: FieldName.LocationAddressUnit,
  isAirConVisible: FieldName.UnitDetailsCentralAirconHours,
  isAuctionVisible: FieldName.AuctionDateToggled,
  isBathroomVisible: FieldName.UnitDetailsBathrooms,
  isBedroomVisible: FieldName.UnitDetailsBedrooms,
  isBuildingDetailsVisible: FieldName.UnitDetailsRamp,
  isConditionVisible: FieldName.UnitDetailsCondition,
  isElectricityVisible: FieldName.UnitDetailsElectricityPhase,
  isExtraroomVisible: FieldName.UnitDetailsExtrarooms,
  isFloorLevelVisible: FieldName.UnitDetailsFloorLevel,
  isFurnishingVisible: FieldName.UnitDetailsFurnishing,
  isHDBVisible: FieldName.HdbEstate,
  isHdbTypeVisible: FieldName.UnitDetailsHdbTypeCode,
  isLiftVisible: FieldName.UnitDetailsLiftCargo,
  isMaskUnitNumberVisible: FieldName.LocationMaskUnitNumber,
  isMaskedLocationVisible: FieldName.MaskLocation,
  isNumberOfFloorVisible: FieldName.ProjectFloors,
  isParkingVisible: FieldName.UnitDetailsParkingSpots,
  isPropertyAlternateNameVisible: FieldName.AlternatePropertyName,
  isPropertyUseVisible: FieldName.UnitDetailsPropertyUse,
  isRentalTypeVisible: FieldName.UnitDetailsRentalType,
  isRoomTypeVisible: FieldName.UnitDetailsRoomType,
  isSellerInfoVisible: FieldName.UnitDetailsSellerResidency,
  isTenancyVisible: FieldName.UnitDetailsMaxTenants,
  isTenantEligibilityVisible: FieldName.UnitDetailsTenantEligibility,
  isUnitFeaturesVisible: FieldName.UnitDetailsFeatures
} as const satisfies Record<string, FieldName>

type FlagOf<F extends FieldName> = `is${Capitalize<F>}Visible`

/** Visibility flags: one for each field, such as `isUnitDetailsRoomSizeValueVisible`, and those in `fieldOf`. */
export type FieldsVisibility = Readonly<Record<keyof typeof fieldOf | FlagOf<FieldName>, boolean>>

export const flagOf = <F extends FieldName>(field: F) =>
  `is${field.charAt(0).toUpperCase()}${field.slice(1)}Visible` as FlagOf<F>

const fields = Object.values(FieldName)
const others = Object.entries(fieldOf)

export function fieldsVisibility(
  draft: object | null | undefined,
  config: readonly FieldConfig[] | null | undefined
): FieldsVisibility {
  const isVisible = visibilityIn(draft as Record<string, unknown> | null | undefined, config)
  const flags: Record<string, boolean> = {}
  for (const field of fields) flags[flagOf(field)] = isVisible(field)
  for (const [flag, field] of others) flags[flag] = isVisible(field)
  return flags as FieldsVisibility
}
