import type { ListingRecord } from './ListingRecord'
import { write } from './paths'
import { Serializer } from './Serializer'

/** Serializer for values that have the same format in the listing's record and in the form. */
export class FieldSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.standardRead(listing, defaultValue)
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, value)
  }
}
