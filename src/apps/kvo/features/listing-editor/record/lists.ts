import type { ListingRecord } from './ListingRecord'
import { readAll, write } from './paths'
import { Serializer } from './Serializer'
import { NOT_APPLICABLE } from './values'

/** Reads the listing's media for the form, but never writes them, because they are saved by separate requests. */
export class MediaSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    return this.fieldName ? readAll(listing, this.fieldName) : undefined
  }

  serialize() {}
}

interface Coded {
  code?: string
}

/** Converts between codes in the form and objects with a `code` in the record. */
abstract class CodesSerializer extends Serializer {
  /** Name of the array in `propertyUnit` that stores the codes. */
  protected abstract readonly member: string

  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.standardRead(listing, defaultValue, entries => (entries as Coded[]).map(({ code }) => code))
  }

  serialize(listing: ListingRecord, value: unknown) {
    listing.propertyUnit ??= { [this.member]: [] }
    write(
      listing,
      this.fieldName,
      ((value ?? []) as (string | Coded)[]).flatMap(entry => this.entryOf(entry) ?? [])
    )
  }

  protected abstract entryOf(entry: string | Coded): Coded | undefined
}

export class UnitFeaturesSerializer extends CodesSerializer {
  protected readonly member = 'features'

  protected entryOf(entry: string | Coded) {
    const feature = typeof entry === 'string' ? { code: entry } : entry
    return feature.code === NOT_APPLICABLE ? undefined : feature
  }
}

export class PropertyUsesSerializer extends CodesSerializer {
  protected readonly member = 'propertyUses'

  protected entryOf(entry: string | Coded) {
    return entry && typeof entry === 'string' ? { code: entry } : undefined
  }
}
