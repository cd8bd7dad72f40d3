import { FieldName } from '@core/database/FieldName'
import { BuildProfile } from '@platform/BuildProfile'
import { createValidateUseCase, type Draft } from '../createValidateUseCase'
import { formatNumber } from '../formatNumber'

const isRent = (draft: Draft) => draft.listingTypeCode === 'RENT'

const malaysian = { sale: 10_000, room: 100, rent: 200 }
const minimumPrices: Record<BuildProfile, { sale: number; room: number; rent: number }> = {
  [BuildProfile.Singapore]: { sale: 200_000, room: 200, rent: 400 },
  [BuildProfile.Malaysia]: malaysian,
  [BuildProfile.Sembrio]: malaysian,
  [BuildProfile.Thailand]: { sale: 100_000, room: 500, rent: 500 }
}

export class EmptyPrice extends Error {}
/** Its message is the lowest price, as the agent reads it. */
class InvalidPrice extends Error {}
export const ValidatePriceUseCase = createValidateUseCase(FieldName.PriceValue, (draft, profile) => {
  if (!draft.priceValue) return new EmptyPrice()
  const kind = !isRent(draft) ? 'sale' : draft.unitDetailsRentalType === 'ROOM' ? 'room' : 'rent'
  const minimum = minimumPrices[profile][kind]
  return draft.priceValue < minimum && new InvalidPrice(formatNumber(minimum))
})

const anywhere = { sale: '0.10', rent: '0.10' }
const city = { sale: '300', rent: '1.50' }
const minimumsPerArea: Record<BuildProfile, { sale: string; rent: string }> = {
  [BuildProfile.Singapore]: city,
  [BuildProfile.Malaysia]: anywhere,
  [BuildProfile.Sembrio]: anywhere,
  [BuildProfile.Thailand]: city
}

/** Its message is the lowest price for a unit of area. */
class InvalidPricePerArea extends Error {}
export const ValidatePricePerAreaUseCase = createValidateUseCase(FieldName.PricePerSqft, (draft, profile) => {
  const { priceValue: price, unitDetailsFloorSizeValue: size } = draft
  if (!price || !size) return undefined
  const minimum = minimumsPerArea[profile][isRent(draft) ? 'rent' : 'sale']
  // In hundredths: a rounded quotient would miss the ties.
  return Math.round((price * 100) / size) < Math.round(Number(minimum) * 100) && new InvalidPricePerArea(minimum)
})
