import { isHighRise } from '../../../../base/codes/propertyTypeClasses'
import { referenceData } from '../../../../base/codes/referenceData'

const names = [
  'location',
  'property',
  'state',
  'city',
  'township',
  'postCode',
  'street',
  'propertyGroup',
  'propertyCategory',
  'commercialLot',
  'propertyType',
  'storey',
  'blockUnitFloor',
  'hideUnitFloor',
  'map',
  'block',
  'unit',
  'floor'
] as const

export type Field = (typeof names)[number]

/** Names of the first step's fields. */
export const FIELDS = Object.fromEntries(names.map(name => [name, name])) as { [N in Field]: N }

/** Fields in display order. */
export const RENDER_ITEMS: readonly Field[] = [
  'state',
  'city',
  'township',
  'postCode',
  'street',
  'propertyGroup',
  'propertyCategory',
  'propertyType',
  'property',
  'commercialLot',
  'storey',
  'blockUnitFloor',
  'hideUnitFloor',
  'map'
]

export const MAX_FREETEXT_TOWNSHIP_INPUT_LENGTH = 50

const { residential } = referenceData.propertyGroupTypeCodes
const { terraceHouse, bungalowLand, residentialLand, hotelResort, commercialLand, industrialLand, agricultureLand } =
  referenceData.propertyTypeCodes
/** Property types without block, unit and floor. */
const withoutUnits: readonly unknown[] = [
  bungalowLand,
  residentialLand,
  hotelResort,
  commercialLand,
  industrialLand,
  agricultureLand
]

type Code = number | null | undefined

export function getShouldShowField(
  field: Field,
  propertyTypeCode: Code,
  hiddenFields: readonly string[],
  groupCode: Code,
  categoryCode: Code,
  listingCreationV3: boolean
): boolean {
  if (hiddenFields.includes(field)) return false
  switch (field) {
    case 'propertyCategory':
      return listingCreationV3
    case 'propertyGroup':
      return !listingCreationV3
    case 'property':
      return isHighRise(propertyTypeCode)
    case 'commercialLot': {
      const code = listingCreationV3 ? categoryCode : groupCode
      return Boolean(code) && code !== residential
    }
    case 'blockUnitFloor':
    case 'hideUnitFloor':
      return !withoutUnits.includes(propertyTypeCode)
    case 'storey':
      return !listingCreationV3 && propertyTypeCode === terraceHouse
    default:
      return true
  }
}
