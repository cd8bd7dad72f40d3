import { referenceData } from '../../../base/codes/referenceData'
import { shouldShowField } from '../../../base/codes/shouldShowField'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import { translate } from '../../../base/texts/translate'
import {
  LAND_AREA_MIN_VALUE,
  PRICE_MAX_LENGTH,
  PRICE_MIN_VALUE,
  PRICE_PSF_MIN_VALUE
} from '../../../stores/listing-creation/constants'
import type { AreaDimension, Step2Data } from '../../../stores/listing-creation/Step2Data'
import type { EditedListing } from '../listing/EditedListing'
import { isDraft } from '../listing/isDraft'
import { type PriceField, pricesOf } from './detailsData'
import {
  mandatoryField,
  minValueValidator,
  perSqFtCalculator,
  priceLengthValidator,
  verifyLowRiseAreaMandatory
} from './fieldRules'
import { numberOf } from './numberOf'
import type { SaleTerms } from './SaleTermsFields'

const { acres } = referenceData.measurementCodes

export type Field = keyof Step2Data | 'builtUpSides' | 'landSides'
export type Errors = Partial<Record<Field, string>>

/** Returns the prices per square foot. Passes numbers, because `perSqFtCalculator` ignores the decimals of strings. */
export const pricePsf = (data: Pick<Step2Data, PriceField | 'builtUpArea' | 'landArea'>, price: PriceField) => ({
  builtUp: perSqFtCalculator(numberOf(data[price]), numberOf(data.builtUpArea.area)),
  landArea: perSqFtCalculator(numberOf(data[price]), numberOf(data.landArea.area))
})

/** Returns an error if only one of width and length is entered. */
const sidesError = ({ dimensionWidth, dimensionLength }: AreaDimension) =>
  (numberOf(dimensionWidth) === null) === (numberOf(dimensionLength) === null)
    ? undefined
    : translate('please_enter_value')

function newerPriceError(price: PriceField, value: string) {
  const minValue = PRICE_MIN_VALUE[price]
  if (minValueValidator({ value, minValue })) {
    const priceMinValue = NumberFormatter.priceFormatter(minValue)
    return translate('price_min_value_validation_template', { priceMinValue })
  }
  if (priceLengthValidator({ value, priceLength: PRICE_MAX_LENGTH })) return undefined
  return translate('error_exceed_max_length_template', { maxLength: PRICE_MAX_LENGTH })
}

/** Returns the error for a price that is too low. The older listing editor states the minimum as a number of digits. */
function olderPriceError(price: PriceField, value: string) {
  const minValue = PRICE_MIN_VALUE[`${price}Old`]
  if (!minValueValidator({ value, minValue })) return undefined
  const text = price === 'salePrice' ? 'sale_price_validation_template' : 'rent_price_validation_template'
  return translate(text, { priceLength: String(minValue).length })
}

/** Returns which fields the listing has, and which of them are mandatory. */
export function fieldsOf(data: Step2Data, listing: EditedListing | undefined) {
  const propertyTypeCode = listing?.propertyType?.code
  const isLowRiseLandAreaMandatory = verifyLowRiseAreaMandatory({
    propertyTypeCode,
    mandatoryFields: listing?.attributes?.mandatoryFields
  })
  return {
    isShown: (fieldKey: string, listingCreationV3?: boolean) =>
      shouldShowField({ propertyTypeCode, fieldKey, listingCreationV3 }) !== false,
    isMandatory: (fieldKey: Parameters<typeof mandatoryField>[0]['fieldKey']) =>
      mandatoryField({
        ...{ fieldKey, propertyTypeCode, isLowRiseLandAreaMandatory, listing },
        isAuction: data.isAuction === true
      }) === true
  }
}

/** Returns the error for a missing auction date or, in drafts, for one in the past. */
export function auctionDateError({ isAuction, auctionDate }: SaleTerms, listing?: EditedListing): string | undefined {
  if (!isAuction) return undefined
  if (!auctionDate) return translate('error_required_field')
  const isOver = DateFormatter.remainingDays(auctionDate) < 0
  return isOver && isDraft(listing) ? translate('auction_date_past') : undefined
}

/** Returns the error messages of all invalid and missing fields. */
export function errorsOf(data: Step2Data, listing: EditedListing | undefined, isNewer: boolean): Errors {
  const { isShown, isMandatory } = fieldsOf(data, listing)
  const isAuction = data.isAuction === true
  const isOutdated = !isNewer && listing?.extension?.isMigrationUpdateRequired === true
  const required = translate('error_required_field')

  const errors: Errors = {}
  if (isNewer) errors.auctionDate = auctionDateError(data, listing)

  const prices = pricesOf(data.channelCode, isNewer)
  for (const price of prices) {
    const value = data[price]
    const hasPrice = Boolean(numberOf(value)) || (isOutdated && value === '0')
    errors[price] = hasPrice ? (isNewer ? newerPriceError : olderPriceError)(price, value) : required
  }

  const isTooCheap = () =>
    prices.some(price =>
      minValueValidator({ value: pricePsf(data, price).builtUp, minValue: PRICE_PSF_MIN_VALUE[price] })
    )
  if (isShown('builtUpArea')) {
    errors.builtUpSides = sidesError(data.builtUpArea)
    const { area } = data.builtUpArea
    if (isOutdated && area === '0') errors.builtUpArea = translate('error_valid_built_up')
    else if (!numberOf(area)) errors.builtUpArea = isMandatory('builtUpArea') ? required : undefined
    else if (isNewer && !isAuction && numberOf(data[prices[0]!]) && isTooCheap()) {
      errors.builtUpArea = translate('price_psf_min_value_validation_template', {
        pricePsfMinValue: PRICE_PSF_MIN_VALUE[prices[0]!]
      })
    }
  }
  if (isShown('landArea')) {
    const area = numberOf(data.landArea.area)
    const isInFeet = data.measurementUnit !== acres
    const isTooSmall = isNewer && !isAuction && isInFeet
    // Width and length are in feet, so they don't apply to acres.
    if (isInFeet) errors.landSides = sidesError(data.landArea)
    if (!area) errors.landArea = isMandatory('landArea') ? required : undefined
    else if (isTooSmall && area < LAND_AREA_MIN_VALUE) {
      errors.landArea = translate('land_area_min_value_validation_template', { landAreaMinValue: LAND_AREA_MIN_VALUE })
    }
  }
  for (const room of ['bedroom', 'bathroom', 'carPark'] as const) {
    const { code, more } = data[room]
    if (isShown(room) && isMandatory(room) && code === null && more === '') errors[room] = required
  }
  return errors
}
