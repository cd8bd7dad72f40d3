import {
  isCommercialLand,
  isCommercialOffice,
  isHighRise,
  isIndustrialFactory,
  isLowRise
} from '../../../../base/codes/propertyTypeClasses'
import { referenceData } from '../../../../base/codes/referenceData'
import { FIELD } from '../../../../stores/listing-editor/steps'
import { hasBlockAndFloor } from '../form/hasBlockAndFloor'

const { hotelResort, townhouse } = referenceData.propertyTypeCodes

/** In the order in which the step shows them. */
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
