import { isCommercialOffice, isHighRise, isLandProperty, isLowRise } from '../../../base/codes/propertyTypeClasses'
import { referenceData } from '../../../base/codes/referenceData'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import type { EditedListing } from '../listing/EditedListing'

const { townhouse } = referenceData.propertyTypeCodes

export const UNIT_TYPE = { PREFER_NOT_TO_SAY: -1 } as const

type TypeCode = number | null | undefined

interface FieldQuery {
  fieldKey: 'builtUpArea' | 'landArea' | 'bedroom' | 'bathroom' | 'carPark' | 'landTitle'
  propertyTypeCode: TypeCode
  /** Whether the land area is mandatory for low-rise homes, instead of the built-up area. */
  isLowRiseLandAreaMandatory: boolean
  isAuction?: boolean
  listing?: Pick<EditedListing, 'attributes'>
}

/** Returns whether a field is mandatory, or undefined if there is no rule. */
export function mandatoryField({
  fieldKey,
  propertyTypeCode: type,
  isLowRiseLandAreaMandatory,
  isAuction = false,
  listing
}: FieldQuery): boolean | undefined {
  if (isAuction) return false
  const isHome = isHighRise(type) || isLowRise(type) || type === townhouse
  switch (fieldKey) {
    case 'builtUpArea':
      if (listing?.attributes?.mandatoryFields?.includes('saleableArea')) return true
      if (isLowRise(type)) return !isLowRiseLandAreaMandatory
      return isHome || isCommercialOffice(type)
    case 'landArea':
      return isLandProperty(type) || (isLowRiseLandAreaMandatory && isLowRise(type))
    case 'bedroom':
    case 'bathroom':
      return isHome
    case 'carPark':
      return isHighRise(type)
    default:
      return undefined
  }
}

interface Areas {
  propertyTypeCode: TypeCode
  /** Names of the mandatory fields, as returned by the service, such as "grossArea". */
  mandatoryFields?: readonly string[] | null
}

/** Returns whether the gross area of a low-rise home, or the saleable area of a townhouse, is in `mandatoryFields`. */
export function verifyLowRiseAreaMandatory({ propertyTypeCode, mandatoryFields }: Areas): boolean {
  const requiredArea = isLowRise(propertyTypeCode)
    ? 'grossArea'
    : propertyTypeCode === townhouse
      ? 'saleableArea'
      : undefined
  return requiredArea !== undefined && mandatoryFields?.includes(requiredArea) === true
}

type Amount = number | string | null | undefined

/** Returns the integer at the beginning of a string. */
const parseAmount = (amount: Amount) => (typeof amount === 'number' ? amount : Number.parseInt(amount ?? '', 10))

/** Returns the price per square foot, rounded down to two decimals, or "-" if the price or the area is missing. */
export function perSqFtCalculator(price: Amount, area: Amount): string {
  const [whole, size] = [parseAmount(price), parseAmount(area)]
  if (Number.isNaN(whole) || Number.isNaN(size) || size === 0) return '-'
  return NumberFormatter.numberWithCommas(NumberFormatter.pricePerUnit(whole, size))
}

/** Returns whether the price has at most `priceLength` characters. */
export const priceLengthValidator = ({ value, priceLength }: { value: string; priceLength: number }): boolean =>
  value.length <= priceLength

/** Returns whether the value is below the minimum. Returns false for "-". */
export const minValueValidator = ({ value, minValue }: { value: string; minValue: number }): boolean =>
  Number(value.replaceAll(',', '')) < minValue
