import { FieldName } from '@core/database/FieldName'
import { lowestPrices, lowestPricesPerArea } from '../../draft/lowestPrices'
import { createValidateUseCase, type Draft } from '../createValidateUseCase'
import { formatNumber } from '../formatNumber'

const isRent = (draft: Draft) => draft.listingTypeCode === 'RENT'

export class EmptyPrice extends Error {}
/** Error for a price below the minimum. `message` is that minimum, formatted for the agent. */
class InvalidPrice extends Error {}
export const ValidatePriceUseCase = createValidateUseCase(FieldName.PriceValue, (draft, profile) => {
  if (!draft.priceValue) return new EmptyPrice()
  const kind = !isRent(draft) ? 'sale' : draft.unitDetailsRentalType === 'ROOM' ? 'room' : 'rent'
  const minimum = lowestPrices[profile][kind]
  return draft.priceValue < minimum && new InvalidPrice(formatNumber(minimum))
})

/** Error for a price that is too low for the unit's size. `message` is the minimum price per unit of area. */
class InvalidPricePerArea extends Error {}
export const ValidatePricePerAreaUseCase = createValidateUseCase(FieldName.PricePerSqft, (draft, profile) => {
  const { priceValue: price, unitDetailsFloorSizeValue: size } = draft
  if (!price || !size) return undefined
  const minimum = lowestPricesPerArea[profile][isRent(draft) ? 'rent' : 'sale']
  // Compare in hundredths, because the quotient's rounding error could reject a price at the minimum.
  return Math.round((price * 100) / size) < Math.round(Number(minimum) * 100) && new InvalidPricePerArea(minimum)
})
