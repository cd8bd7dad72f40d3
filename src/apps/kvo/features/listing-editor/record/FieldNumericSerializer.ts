import type { ListingRecord } from './ListingRecord'
import { write } from './paths'
import { Serializer } from './Serializer'

/** Converts between a number in the listing's record and a string in the form. */
export class FieldNumericSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.standardRead(listing, defaultValue, String)
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, value === undefined ? null : Number(value))
  }
}
