import { COUNTRY } from '../../../base/constants/build'
import { DEFAULT_LAT_LONG } from '../rules/defaultPosition'
import { FieldSerializer } from './FieldSerializer'
import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'
import { type AddressRecord, Serializer } from './Serializer'

/** Stores the region, and clears the district and the township, which depend on it. */
export class RegionSerializer extends Serializer {
  deserialize({ location }: ListingRecord) {
    return location?.regionCode || ''
  }

  serialize(listing: ListingRecord, value: unknown) {
    listing.location ??= { streetNumber: null }
    Object.assign(listing.location, { regionCode: value, districtCode: '', areaCode: '' })
  }
}

export class DistrictSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    super.serialize(listing, value)
    write(listing, '$.location.areaCode', '')
  }
}

abstract class CodeSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    return (this.fieldName && read(listing, this.fieldName)) || undefined
  }
}

/** Stores the postal code, and resets the coordinates until the server has looked up the new ones. */
export class PostalCodeSerializer extends CodeSerializer {
  serialize(listing: ListingRecord, value: unknown) {
    const postalCode = typeof value === 'string' ? value.replace(/\W/g, '') : (value as undefined)
    listing.location = { ...listing.location, postalCode, ...DEFAULT_LAT_LONG[COUNTRY] }
  }
}

/** Finds the listing's address among the project's. Compares IDs first, because addresses may share a postal code. */
export function addressOf({ location }: ListingRecord, addresses: readonly AddressRecord[]): AddressRecord | undefined {
  const { id, postalCode, streetNumber } = location ?? {}
  const near = addresses.filter(({ postal_code }) => postal_code === postalCode)
  return (
    addresses.find(({ external_id }) => external_id && external_id === String(id)) ??
    near.find(({ street_no }) => street_no === streetNumber) ??
    near[0]
  )
}

/** Stores the address that the agent has selected from those of the project. */
export class ExistingPostalCodeSerializer extends CodeSerializer {
  serialize(listing: ListingRecord, value: unknown, addresses: readonly AddressRecord[] = []) {
    const address =
      addresses.find(({ external_id }) => external_id === value) ??
      addresses.find(({ postal_code }) => postal_code === value)
    if (!address) return
    const { postal_code: postalCode = '', street_no: streetNumber = '', street_name: street = '' } = address
    listing.location = {
      ...listing.location,
      id: Number.parseInt(address.external_id ?? '', 10),
      streetNumber: address.street_no,
      streetName1: street,
      postalCode: postalCode || undefined,
      fullAddress: [`${streetNumber} ${street}`.trim(), postalCode].filter(Boolean).join(', '),
      ...(address.latitude && { latitude: address.latitude, longitude: address.longitude })
    }
  }
}

const UNIT = '$.location.unit'

/** Splits a text such as "12-34" into floor and unit number. Only unit numbers may have dashes, as in "12-A-05". */
function partsOf(listing: ListingRecord): [floor: string, unit?: string] {
  const [floor = '', ...unit] = String(read(listing, UNIT) || '').split('-')
  return unit.length > 0 ? [floor, unit.join('-')] : [floor]
}

export const floorOf = (listing: ListingRecord): string => partsOf(listing)[0]

abstract class UnitPartSerializer extends Serializer {
  protected defaultOf(listing: ListingRecord, defaultValue: unknown) {
    if (defaultValue === undefined || defaultValue === null || defaultValue === '') return undefined
    write(listing, this.fieldName, defaultValue)
    return defaultValue
  }
}

export class FloorNumberSerializer extends UnitPartSerializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return isFilled(read(listing, UNIT)) ? partsOf(listing)[0] : this.defaultOf(listing, defaultValue)
  }

  serialize(listing: ListingRecord, value: unknown) {
    // If the agent types "12-05" as the floor, store "05" as the unit number. Keep the unit number if the agent then
    // deletes "-05" from the floor.
    const [floor = '', ...rest] = String(value ?? '').split('-')
    const [typed, unit = ''] = [rest.join('-'), partsOf(listing)[1]]
    write(listing, UNIT, `${floor}-${unit.startsWith(typed) ? unit : typed}`)
    write(listing, '$.propertyUnit.floorPosition', floor)
  }
}

export class UnitNumberSerializer extends UnitPartSerializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return partsOf(listing)[1] ?? this.defaultOf(listing, defaultValue)
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, UNIT, `${partsOf(listing)[0]}-${value ?? ''}`)
  }
}
