import { isHighRise, isLandProperty } from './propertyTypeClasses'

/** Codes of office, shop, shop office, retail space, retail office, SOFO, SOHO and SOVO. */
const officeLike = [12, 13, 14, 15, 16, 27, 28, 29]

const buildingFields = [
  'priceBuiltUpPerSqFt',
  'builtUpArea',
  'unitType',
  'conditions',
  'unitDetailSection',
  'bedroom',
  'storeroom',
  'bathroom',
  'carPark'
]

interface FieldQuery {
  propertyTypeCode?: number | string | null
  fieldKey: string
  listingCreationV3?: boolean
}

/** Returns whether listings of a type have a field, or undefined if that doesn't depend on the type. */
export function shouldShowField({ propertyTypeCode, fieldKey, listingCreationV3 }: FieldQuery): boolean | undefined {
  if (buildingFields.includes(fieldKey)) return !isLandProperty(propertyTypeCode)
  if (fieldKey === 'occupancy') return !listingCreationV3 && !isLandProperty(propertyTypeCode)
  if (fieldKey === 'priceLandAreaPerSqFt' || fieldKey === 'landArea') {
    return !officeLike.includes(Number(propertyTypeCode)) && !isHighRise(propertyTypeCode)
  }
  return undefined
}
