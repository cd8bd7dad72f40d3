import { createPassThroughUseCase, createSetUseCase } from '../createSetUseCase'
import { wholeNumber } from '../unit-details/numberText'

export interface TypedPrice {
  /** Only digits. Undefined clears the price. */
  price?: string | undefined
  /** Whether the agent has accepted the price suggested by the price insights. */
  updateToPriceInsights?: boolean
}

export const SetPriceUseCase = createSetUseCase((listings, input: { id: string } & TypedPrice) =>
  listings.updatePriceValue(input.id, wholeNumber(input.price), input.updateToPriceInsights)
)

export const SetPriceTypeUseCase = createPassThroughUseCase('type', 'updatePriceType')

export const SetMaintenanceFeeUseCase = createSetUseCase(
  (listings, { id, fee }: { id: string; fee?: string | undefined }) =>
    listings.updatePriceMaintenanceFee(id, wholeNumber(fee))
)
