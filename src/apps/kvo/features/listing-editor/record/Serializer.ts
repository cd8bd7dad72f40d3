import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'

/** An address of a project, as the location step finds it. */
export interface AddressRecord {
  postal_code?: string
  street_no?: string
  street_name?: string
  external_id?: string
  latitude?: number
  longitude?: number
}

/**
 * The only bridge between a field of the form and the listing's record. Both operations may write into the record,
 * so they get one that may be changed: `editor.edit` hands it out.
 */
export abstract class Serializer {
  /** `fieldName` is the path of the field's value. */
  constructor(readonly fieldName = '') {}

  /** The value for the form. A default takes the place of a missing one, in the record, too. */
  abstract deserialize(listing: ListingRecord, defaultValue?: unknown): unknown

  /** `addresses` are those that the location step has found; `reset` drops what another property makes wrong. */
  abstract serialize(
    listing: ListingRecord,
    value: unknown,
    addresses?: readonly AddressRecord[],
    dependents?: unknown[],
    reset?: boolean
  ): void

  /** Reads the path, and writes a filled default there when it holds nothing. */
  protected standardRead(listing: ListingRecord, defaultValue?: unknown, convert = (value: unknown) => value): unknown {
    if (!this.fieldName) return undefined
    const value = read(listing, this.fieldName)
    if (isFilled(value)) return convert(value)
    if (!isFilled(defaultValue)) return undefined
    write(listing, this.fieldName, defaultValue)
    return defaultValue
  }
}
