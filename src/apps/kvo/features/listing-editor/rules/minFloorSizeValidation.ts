import { getMinPricePerSizeValue } from '../form/limits'
import type { ListingRecord } from '../record/ListingRecord'

/** Whether the price is high enough for the floor area. While one of them is missing, nothing speaks against it. */
export function minFloorSizeValidation({ price, sizes, typeCode }: ListingRecord): boolean {
  const cost = Number(price?.value)
  const area = Number(sizes?.floorArea?.[0]?.value)
  return !cost || !area || cost / area >= getMinPricePerSizeValue(typeCode)
}
