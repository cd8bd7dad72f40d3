import { isCommercialOffice, isHighRise, isLandProperty, isLowRise } from '../../../base/codes/propertyTypeClasses'
import { referenceData } from '../../../base/codes/referenceData'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import type { EditedListing } from '../listing/EditedListing'

const { townhouse } = referenceData.propertyTypeCodes

export const UNIT_TYPE = { PREFER_NOT_TO_SAY: -1 } as const

type TypeCode = number | null | undefined

interface Question {
  fieldKey: 'builtUpArea' | 'landArea' | 'bedroom' | 'bathroom' | 'carPark' | 'landTitle'
  propertyTypeCode: TypeCode
  /** Of low-rise homes, the land counts and not what is built on it. */
  isLowRiseLandAreaMandatory: boolean
  isAuction?: boolean
  listing?: Pick<EditedListing, 'attributes'>
}

/** Whether a listing needs a field. Nothing where no rule decides. */
export function mandatoryField({
  fieldKey,
  propertyTypeCode: type,
  isLowRiseLandAreaMandatory,
  isAuction = false,
  listing
}: Question): boolean | undefined {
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
  /** By the service's names. */
  mandatoryFields?: readonly string[] | null
}

/** Whether the service wants the area that makes out this type. */
export function verifyLowRiseAreaMandatory({ propertyTypeCode, mandatoryFields }: Areas): boolean {
  const wanted = isLowRise(propertyTypeCode) ? 'grossArea' : propertyTypeCode === townhouse ? 'saleableArea' : undefined
  return wanted !== undefined && mandatoryFields?.includes(wanted) === true
}

type Amount = number | string | null | undefined

/** Of a text, the whole number at its beginning. */
const read = (amount: Amount) => (typeof amount === 'number' ? amount : Number.parseInt(amount ?? '', 10))

/** The price of one unit of the area, cut to two decimals; "-" where there is none. */
export function perSqFtCalculator(price: Amount, area: Amount): string {
  const [whole, size] = [read(price), read(area)]
  if (Number.isNaN(whole) || Number.isNaN(size) || size === 0) return '-'
  return NumberFormatter.numberWithCommas(Math.floor((whole * 100) / size) / 100)
}

/** True while the price is not too long. */
export const priceLengthValidator = ({ value, priceLength }: { value: string; priceLength: number }): boolean =>
  value.length <= priceLength

/** True for a value below the least one. "-" is no value. */
export const minValueValidator = ({ value, minValue }: { value: string; minValue: number }): boolean =>
  Number(value.replaceAll(',', '')) < minValue
