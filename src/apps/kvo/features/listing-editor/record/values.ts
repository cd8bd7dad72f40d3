import { FieldSerializer } from './FieldSerializer'
import type { ListingRecord } from './ListingRecord'
import { floorOf } from './location'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'

/** Code of the option "not specified", which is the last one in some lists. */
export const NOT_APPLICABLE = 'NA'

export class RadioSerializer extends FieldSerializer {}

export class LeaseTermSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    super.serialize(listing, value === NOT_APPLICABLE ? '' : value)
  }
}

export class UnspecifiedFieldSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    return this.fieldName ? read(listing, this.fieldName) || NOT_APPLICABLE : undefined
  }

  serialize(listing: ListingRecord, value: unknown) {
    const emptyValue = this.fieldName === '$.titleType' ? null : ''
    write(listing, this.fieldName, value === NOT_APPLICABLE ? emptyValue : value)
  }
}

/** Stores the property's tenure, and copies it to the unit. */
export class TenureCodeSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    write(listing, '$.propertyUnit.tenureCode', value)
    super.serialize(listing, value)
  }
}

/** Stores whether the unit has tenants. If it is vacant, also clears the date on which they leave. */
export class TenancySerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    const tenancy = listing.propertyUnit?.tenancy as { tenantedUntilDate?: unknown } | null | undefined
    if (value === 'UNTENANTED' && tenancy?.tenantedUntilDate !== undefined) tenancy.tenantedUntilDate = null
    super.serialize(listing, value)
  }
}

/** Stores the number of floors in the building, and clears the unit's floor if that is higher. */
export class NumberSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.standardRead(listing, defaultValue, value => (typeof value === 'number' ? String(value) : value))
  }

  serialize(listing: ListingRecord, value: unknown) {
    // While the agent types "15" as the number of floors, the value is "1" for a moment, which clears `floorPosition`.
    // Get the floor from the unit number then.
    const floor = listing.propertyUnit?.floorPosition || floorOf(listing)
    if (isFilled(value) && floor) {
      const isAbove = Number.parseInt(floor, 10) > Number.parseInt(String(value), 10)
      write(listing, '$.propertyUnit.floorPosition', isAbove ? undefined : floor)
    }
    write(listing, this.fieldName, value)
  }
}
