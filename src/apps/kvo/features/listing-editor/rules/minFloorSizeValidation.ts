import { getMinPricePerSizeValue } from '../form/limits'
import type { ListingRecord } from '../record/ListingRecord'
import { floorAreaOf } from '../record/units'

/** Returns whether the price is high enough for the floor area, or true if one of them is missing. */
export function minFloorSizeValidation(listing: ListingRecord): boolean {
  const { price, typeCode } = listing
  const cost = Number(price?.value)
  const area = floorAreaOf(listing)
  return !cost || !area || cost / area >= getMinPricePerSizeValue(typeCode)
}
