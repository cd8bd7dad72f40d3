import { COUNTRY, Countries } from '../../../base/constants/build'
import { EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP } from '../rules/kinds'
import { isBusiness, propertyOf } from '../rules/propertyOf'
import { FieldSerializer } from './FieldSerializer'
import { keepMembers } from './keepMembers'
import type { ListingRecord } from './ListingRecord'
import type { AddressRecord } from './Serializer'

const keptMembers = ['property', 'location', 'agent', 'media', 'statusCode', 'id']

/** Stores the property type. With `reset`, removes answers about the previous type. */
export class PropertyTypeSerializer extends FieldSerializer {
  override serialize(
    listing: ListingRecord,
    value: unknown,
    _addresses?: readonly AddressRecord[],
    dependents?: unknown[],
    reset = false
  ) {
    if (reset) {
      keepMembers(listing, keptMembers)
      if (dependents) dependents.length = 0
    }
    // Hide the unit number from buyers even if there is none yet. The agent may enter one later, for example after
    // changing a house to a flat.
    const { location, propertyUnit } = listing
    if (!location?.unit) listing.location = { ...location, maskUnitNumber: true }
    const wasBusiness = isBusiness(listing)
    super.serialize(listing, value)
    // Clear the furnishing and the features, because homes and commercial property have different ones.
    if (propertyUnit && isBusiness(listing) !== wasBusiness) {
      Object.assign(propertyUnit, { furnishingCode: null, features: [] })
    }
  }
}

export class PropertyTypeGroupSerializer extends PropertyTypeSerializer {}

const flats = EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP

/** Whether buyers only see an approximate location by default, as for houses and commercial property in Singapore. */
export function hidesExactLocation(listing: ListingRecord): boolean {
  const { group } = propertyOf(listing)
  return COUNTRY === Countries.Sg && group !== undefined && !flats.includes(group)
}

export class NewPropertyTypeGroupSerializer extends PropertyTypeSerializer {
  override serialize(
    listing: ListingRecord,
    value: unknown,
    addresses?: readonly AddressRecord[],
    dependents?: unknown[],
    reset?: boolean
  ) {
    if (!flats.includes(value as string)) listing.location = { ...listing.location, maskLocation: true }
    super.serialize(listing, value, addresses, dependents, reset)
  }
}

const plots = ['BLAND', 'RLAND', 'CLAND', 'ILAND', 'ALAND', 'OTHER']

export class UnitTypeSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    super.serialize(listing, plots.includes(String(listing.property?.typeCode)) ? null : value)
  }
}
