import { getMinPricePerSizeValue } from '../form/limits'
import type { ListingRecord } from '../record/ListingRecord'
import { floorAreaOf } from '../record/units'

/** Whether the price is high enough for the floor area. While one of them is missing, nothing speaks against it. */
export function minFloorSizeValidation(listing: ListingRecord): boolean {
  const { price, typeCode } = listing
  const cost = Number(price?.value)
  const area = floorAreaOf(listing)
  return !cost || !area || cost / area >= getMinPricePerSizeValue(typeCode)
}
