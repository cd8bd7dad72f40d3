import { ofMarket } from '../../../base/constants/build'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'

// How many characters an input takes; 0 sets no limit.
export const MAX_PRICE_LENGTH = ofMarket({ sg: 11, th: 14, my: 11 })
export const MAX_MAINTENANCE_LENGTH = ofMarket({ sg: 20, th: 0, my: 0 })
export const MAX_FLOOR_SIZE_LENGTH = ofMarket({ sg: 10, th: 10, my: 10 })

/** Longer texts can be typed, and are not saved. */
export const longestTexts = { headline: 70, description: 2000 }

const { Sale, Rent, RentUi, Room, Opt } = ListingTypeCodes

const minimumPrices = ofMarket<{ usual: number; byType: Record<string, number> }>({
  sg: { usual: 50, byType: { [Sale]: 50, [RentUi]: 50, [Rent]: 0.25, [Room]: 0.25 } },
  th: { usual: 300, byType: { [Sale]: 300, [Rent]: 1.5, [Opt]: 300 } },
  my: { usual: 10, byType: { [Sale]: 10, [Rent]: 0.5, [Room]: 0.5 } }
})

/** What a unit of the floor size must cost at least. */
export const getMinPricePerSizeValue = (typeCode?: string | null): number =>
  minimumPrices.byType[typeCode ?? ''] ?? minimumPrices.usual
