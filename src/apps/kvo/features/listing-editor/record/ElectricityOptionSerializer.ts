import { FieldNumericSerializer } from './FieldNumericSerializer'
import type { ListingRecord } from './ListingRecord'
import { read } from './paths'

/** Like `FieldNumericSerializer`, but 0 is a valid answer. */
export class ElectricityOptionSerializer extends FieldNumericSerializer {
  override deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.fieldName && read(listing, this.fieldName) === 0 ? '0' : super.deserialize(listing, defaultValue)
  }
}
