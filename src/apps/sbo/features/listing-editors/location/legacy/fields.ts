import {
  isCommercialLand,
  isCommercialOffice,
  isHighRise,
  isIndustrialFactory,
  isLowRise
} from '../../../../base/codes/propertyTypeClasses'
import { referenceData } from '../../../../base/codes/referenceData'
import { FIELD } from '../../../../stores/listing-editor/steps'
import type { LocationInput } from '../../listing/ListingInput'
import { hasBlockAndFloor } from '../form/hasBlockAndFloor'

const { hotelResort, townhouse } = referenceData.propertyTypeCodes

/** Fields in display order. */
export const RENDER_ITEMS = [
  FIELD.buildingName,
  FIELD.commercialLot,
  FIELD.area,
  FIELD.district,
  FIELD.township,
  FIELD.postCode,
  FIELD.address,
  FIELD.block,
  FIELD.unitNumber,
  FIELD.floor,
  FIELD.hideUnitFloor,
  FIELD.map
] as const

export type Item = (typeof RENDER_ITEMS)[number]

const isCommercial = (code?: number | null) =>
  isCommercialOffice(code) || isIndustrialFactory(code) || isCommercialLand(code) || code === hotelResort

export function shouldShowField(propertyTypeCode: number | null | undefined, item: Item): boolean {
  switch (item) {
    case 'buildingName':
      return isHighRise(propertyTypeCode)
    case 'commercialLot':
      return isCommercial(propertyTypeCode)
    case 'block':
    case 'floor':
      return hasBlockAndFloor(propertyTypeCode)
    case 'unitNumber':
    case 'hideUnitFloor':
      return propertyTypeCode === townhouse || isLowRise(propertyTypeCode) || hasBlockAndFloor(propertyTypeCode)
    default:
      return true
  }
}

/** Returns whether the location step shows the building or commercial lot of this property type. */
export const showsBuilding = (propertyTypeCode: number): boolean =>
  shouldShowField(propertyTypeCode, 'buildingName') || shouldShowField(propertyTypeCode, 'commercialLot')

/**
 * Returns the parts of the location to clear when the property type changes. Without the earlier type, `before`, clears
 * the building and the unit.
 */
export function clearedLocation(before: number | null | undefined, after: number | null): LocationInput {
  const isSameKind =
    Boolean(before) &&
    (['buildingName', 'commercialLot'] as const).every(
      item => shouldShowField(before, item) === shouldShowField(after, item)
    )
  // Don't keep the block, floor and unit number if the property type changes between a house and an apartment.
  const keeps = (item: Item) => isSameKind && shouldShowField(after, item)
  return {
    ...(!isSameKind && { level5: null }),
    ...(!keeps('block') && { block: null }),
    ...(!keeps('unitNumber') && { unit: null }),
    ...(!keeps('floor') && { floor: null })
  }
}
