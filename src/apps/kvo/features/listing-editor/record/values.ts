import { FieldSerializer } from './FieldSerializer'
import type { ListingRecord } from './ListingRecord'
import { floorOf } from './location'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'

/** The option "not specified", which is the last one in lists of reference data. */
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

/** Copies the property's tenure to the unit. */
export class TenureCodeSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    write(listing, '$.propertyUnit.tenureCode', value)
    super.serialize(listing, value)
  }
}

/** Clears the date on which the tenants leave if the unit is vacant. */
export class TenancySerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    const tenancy = listing.propertyUnit?.tenancy as { tenantedUntilDate?: unknown } | null | undefined
    if (value === 'UNTENANTED' && tenancy?.tenantedUntilDate !== undefined) tenancy.tenantedUntilDate = null
    super.serialize(listing, value)
  }
}

/** Number of floors in the building. Clears the unit's floor if that is higher. */
export class NumberSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.standardRead(listing, defaultValue, value => (typeof value === 'number' ? String(value) : value))
  }

  serialize(listing: ListingRecord, value: unknown) {
    // While "15" is typed, the building has 1 floor for a moment. `location` still has the unit's floor then.
    const floor = listing.propertyUnit?.floorPosition || floorOf(listing)
    if (isFilled(value) && floor) {
      const isAbove = Number.parseInt(floor, 10) > Number.parseInt(String(value), 10)
      write(listing, '$.propertyUnit.floorPosition', isAbove ? undefined : floor)
    }
    write(listing, this.fieldName, value)
  }
}
