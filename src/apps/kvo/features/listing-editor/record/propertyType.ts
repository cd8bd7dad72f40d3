import { EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP } from '../rules/kinds'
import { FieldSerializer } from './FieldSerializer'
import { keepMembers } from './keepMembers'
import type { ListingRecord } from './ListingRecord'
import type { AddressRecord } from './Serializer'

const lasting = ['property', 'location', 'agent', 'media', 'statusCode', 'id']

/** With `reset`, what was said of a property of another type goes. */
export class PropertyTypeSerializer extends FieldSerializer {
  override serialize(
    listing: ListingRecord,
    value: unknown,
    _addresses?: readonly AddressRecord[],
    dependents?: unknown[],
    reset = false
  ) {
    if (reset) {
      keepMembers(listing, lasting)
      if (dependents) dependents.length = 0
    }
    super.serialize(listing, value)
  }
}

export class PropertyTypeGroupSerializer extends PropertyTypeSerializer {}

/** Buyers see only roughly where houses and business space are, and what the agent hid before it had a type. */
export class NewPropertyTypeGroupSerializer extends PropertyTypeSerializer {
  override serialize(
    listing: ListingRecord,
    value: unknown,
    addresses?: readonly AddressRecord[],
    dependents?: unknown[],
    reset?: boolean
  ) {
    const { location, property } = listing
    const isHidden = !property?.typeGroup && location?.maskLocation === true
    const maskLocation = isHidden || !EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP.includes(value as string)
    listing.location = { ...location, maskLocation }
    super.serialize(listing, value, addresses, dependents, reset)
  }
}

const plots = ['BLAND', 'RLAND', 'CLAND', 'ILAND', 'ALAND', 'OTHER']

export class UnitTypeSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    super.serialize(listing, plots.includes(String(listing.property?.typeCode)) ? null : value)
  }
}
