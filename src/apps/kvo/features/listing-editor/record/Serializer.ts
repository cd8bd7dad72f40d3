import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'

/** An address of a project. */
export interface AddressRecord {
  postal_code?: string
  street_no?: string
  street_name?: string
  external_id?: string
  latitude?: number
  longitude?: number
}

/**
 * Converts a value between the form and the listing's record. Both methods may change the record, so pass a copy, such
 * as the one from `editor.edit`.
 */
export abstract class Serializer {
  /** `fieldName` is the path of the value in the record. */
  constructor(readonly fieldName = '') {}

  /** Returns the value for the form. If it is missing, a default is also written into the record. */
  abstract deserialize(listing: ListingRecord, defaultValue?: unknown): unknown

  /**
   * Writes the form's value into the record. `addresses` are the addresses of the project. `reset` removes answers that
   * don't apply to the new property.
   */
  abstract serialize(
    listing: ListingRecord,
    value: unknown,
    addresses?: readonly AddressRecord[],
    dependents?: unknown[],
    reset?: boolean
  ): void

  /** Reads the value at the path. If it is empty, writes the default there. */
  protected standardRead(listing: ListingRecord, defaultValue?: unknown, convert = (value: unknown) => value): unknown {
    if (!this.fieldName) return undefined
    const value = read(listing, this.fieldName)
    if (isFilled(value)) return convert(value)
    if (!isFilled(defaultValue)) return undefined
    write(listing, this.fieldName, defaultValue)
    return defaultValue
  }
}
