import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'

/** Converts between an option in the form and true, false or null in the record. */
abstract class OptionSerializer extends Serializer {
  protected abstract readonly yes: string
  protected abstract readonly no: string
  /** Code of the option that is selected while there is no answer. */
  protected readonly none: string = ''

  deserialize(listing: ListingRecord) {
    if (!this.fieldName) return undefined
    const value = read(listing, this.fieldName) ?? null
    return value === null ? this.none : value ? this.yes : this.no
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, isFilled(value) && value !== this.none ? value === this.yes : null)
  }
}

export class BumiLotOptionSerializer extends OptionSerializer {
  protected readonly yes = 'BUMI_LOT'
  protected readonly no = 'NON_BUMI_LOT'
  protected override readonly none = 'NONE'
}

export class LiveTourOptionSerializer extends OptionSerializer {
  protected readonly yes = 'AVAILABLE'
  protected readonly no = 'UNAVAILABLE'
}

/** Converts between the options "YES" and "NO" and a boolean. A missing answer is stored as false. */
export class RampOptionSerializer extends OptionSerializer {
  protected readonly yes = 'YES'
  protected readonly no = 'NO'

  override serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, value === this.yes)
  }
}

/** Stores whether the unit has a high ceiling. If it doesn't, also clears the ceiling height. */
export class HighCeilingOptionSerializer extends RampOptionSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    if (value !== this.yes) write(listing, '$.propertyUnit.ceilingHeight', null)
    super.serialize(listing, value)
  }
}

export class FloorLoadingOptionSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    return this.fieldName ? (read(listing, this.fieldName) ?? '') : undefined
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, value || '')
  }
}
