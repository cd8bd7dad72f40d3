import { getMinPricePerSizeValue } from '../../form/limits'
import type { ListingRecord } from '../../record/ListingRecord'
import { read } from '../../record/paths'
import { minFloorSizeValidation } from '../minFloorSizeValidation'
import { Validation } from './Validation'
import { numberOf } from './values'

/** Compares the price per square foot (or per square metre) with a limit. */
abstract class PsfValidation extends Validation {
  override valueFor(listing: ListingRecord): unknown {
    const size = this.field && read(listing, this.field)
    return size && typeof this.value === 'number' ? Number.parseFloat(String(size)) * this.value : this.value
  }

  /**
   * Returns how far the total price is above the limit for the listing's size. Returns 0 if the price or size is
   * missing.
   */
  protected differenceOf(price: unknown, listing: ListingRecord): number {
    const size = this.field && read(listing, this.field)
    return price && size ? numberOf(price, Number.parseFloat) - Number(this.valueFor(listing)) : 0
  }
}

export class MinPsfValidation extends PsfValidation {
  isValid(price: unknown, listing: ListingRecord): boolean {
    return this.differenceOf(price, listing) >= 0
  }
}

export class MaxPsfValidation extends PsfValidation {
  isValid(price: unknown, listing: ListingRecord): boolean {
    return this.differenceOf(price, listing) <= 0
  }
}

/** Requires a price that is high enough for the floor area. */
export class MinPricePerSizeValidation extends Validation {
  override valueFor({ typeCode }: ListingRecord): unknown {
    return getMinPricePerSizeValue(typeCode)
  }

  isValid(_value: unknown, listing: ListingRecord): boolean {
    return minFloorSizeValidation(listing)
  }
}
