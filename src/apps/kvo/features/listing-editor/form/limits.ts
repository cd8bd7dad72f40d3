import { selectByMarket } from '../../../base/constants/build'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'

// Maximum number of characters in an input. 0 means no limit.
export const MAX_PRICE_LENGTH = selectByMarket({ sg: 11, th: 14, my: 11 })
export const MAX_MAINTENANCE_LENGTH = selectByMarket({ sg: 20, th: 0, my: 0 })
export const MAX_FLOOR_SIZE_LENGTH = selectByMarket({ sg: 10, th: 10, my: 10 })

/** Maximum number of characters. Longer texts can be typed, but not saved. */
export const longestTexts = { headline: 70, description: 2000 }

const { Sale, Rent, RentUi, Room, Opt } = ListingTypeCodes

const minimumPrices = selectByMarket<{ fallback: number; byType: Record<string, number> }>({
  sg: { fallback: 50, byType: { [Sale]: 50, [RentUi]: 50, [Rent]: 0.25, [Room]: 0.25 } },
  th: { fallback: 300, byType: { [Sale]: 300, [Rent]: 1.5, [Opt]: 300 } },
  my: { fallback: 10, byType: { [Sale]: 10, [Rent]: 0.5, [Room]: 0.5 } }
})

/** Returns the minimum price per square foot or, in Thailand, per square metre. */
export const getMinPricePerSizeValue = (typeCode?: string | null): number =>
  minimumPrices.byType[typeCode ?? ''] ?? minimumPrices.fallback
