import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'
import { wholeNumber } from './wholeNumber'

/** Returns the property `member` if the value is an object, or else the value itself. */
const unwrap = (value: unknown, member: string) =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>)[member] : value

/** Whether buyers have to ask for the price. */
export const isOnRequest = ({ price }: ListingRecord): boolean => price?.type?.code === 'POA'

export class PriceSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.standardRead(listing, defaultValue, value => unwrap(value, 'value'))
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, typeof value === 'string' ? wholeNumber(value) : value)
  }
}

/** Stores the price type, and clears the price if buyers have to ask for it. */
export class PriceTypeSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    const type = this.fieldName && read(listing, this.fieldName)
    return type ? (unwrap(type, 'code') ?? '') : undefined
  }

  serialize(listing: ListingRecord, value: unknown) {
    if (value === 'POA' && isFilled(listing.price?.value)) listing.price!.value = undefined
    write(listing, this.fieldName, typeof value === 'string' ? { code: value } : (value ?? ''))
  }
}
