import { FieldName } from '@core/database/FieldName'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import type { PayloadSource } from './PayloadSource'

type Dimensions = NonNullable<NonNullable<ListingPayload['unitDetails']>['dimensions']>
type Value = number | null | undefined

/** Returns the default unit of floor and room sizes, for sizes that were stored without a unit. */
export const usualUnit = (profile: BuildProfile) => (profile === BuildProfile.Thailand ? 'sqm' : 'sqft')

export function constructUnitDimensions(source: PayloadSource, landAreaUnit: string | undefined): Dimensions {
  const { draft, profile } = source
  const {
    UnitDetailsFloorSizeValue,
    UnitDetailsFloorWidthValue,
    UnitDetailsLandSizeUom,
    UnitDetailsLandWidthValue,
    UnitDetailsRoomSizeValue
  } = FieldName
  const { FloorSize, LandAreaUnit, RoomSize } = ListingEditPermissionsKey
  const floorUnit = draft.unitDetailsFloorSizeUom ?? usualUnit(profile)
  return {
    floor: dimensions(
      source.valueOf(UnitDetailsFloorSizeValue, draft.unitDetailsFloorSizeValue, FloorSize),
      floorUnit,
      source.valueOf(UnitDetailsFloorWidthValue, draft.unitDetailsFloorLengthValue),
      source.valueOf(UnitDetailsFloorWidthValue, draft.unitDetailsFloorWidthValue)
    ),
    land: dimensions(
      source.valueOf(UnitDetailsLandSizeUom, draft.unitDetailsLandSizeValue, LandAreaUnit),
      draft.unitDetailsLandSizeUom ?? landAreaUnit ?? usualUnit(profile),
      source.valueOf(UnitDetailsLandWidthValue, draft.unitDetailsLandLengthValue),
      source.valueOf(UnitDetailsLandWidthValue, draft.unitDetailsLandWidthValue)
    ),
    room: dimensions(
      source.valueOf(UnitDetailsRoomSizeValue, draft.unitDetailsRoomSizeValue, RoomSize),
      usualUnit(profile)
    )
  }
}

function dimensions(value: Value, unit: string, length?: Value, width?: Value) {
  const all = [value, length, width]
  if (all.every(each => each === null || each === undefined)) return all.includes(null) ? null : undefined
  const size = typeof value === 'number' ? [{ value, unit }] : value === null ? [] : undefined
  return { size, length, width }
}
