import { COUNTRY, Countries } from '../../../base/constants/build'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'
import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'

const { Opt, Room, Sale } = ListingTypeCodes

export const BEDROOMS = '$.sizes.bedrooms.value'
/** Stored as the number of bedrooms to mark a room for rent or, in Thailand, a rental with an option to buy. */
export const ROOM_MARK = -1

export const hasRoomMark = (listing: ListingRecord): boolean => read(listing, BEDROOMS) === ROOM_MARK

/**
 * Whether the listing is a room for rent. Other editors may store rooms with another listing type, but set `ROOM_MARK`.
 */
export const isRoom = (listing: ListingRecord): boolean =>
  listing.typeCode === Room || (COUNTRY !== Countries.Th && hasRoomMark(listing))

/**
 * Clears answers about the previous listing type: the price, because a sale price isn't a rent, and the size if a home
 * becomes a room or a room becomes a home.
 */
function resetOffer(listing: ListingRecord, type: unknown) {
  const { price, sizes, rentalType } = listing
  if (isFilled(price?.value)) price!.value = undefined
  if (sizes?.floorArea && isRoom(listing) !== (type === Room)) delete sizes.floorArea
  // Other editors recognize rooms by `rentalType`.
  if (type === Room ? rentalType : rentalType === Room) listing.rentalType = type === Room ? Room : 'UNIT'
}

export class ListingTypeSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    if (this.fieldName && hasRoomMark(listing)) return COUNTRY === Countries.Th ? Opt : Room
    return this.standardRead(listing, defaultValue)
  }

  serialize(listing: ListingRecord, value: unknown) {
    resetOffer(listing, value)
    if (value === Room || value === Opt) write(listing, BEDROOMS, ROOM_MARK)
    // Undefined makes the form ask for the bedrooms. 0 would be a studio.
    else if (hasRoomMark(listing)) write(listing, BEDROOMS, undefined)
    write(listing, this.fieldName, value)
  }
}

/** Converts Thailand's listing types. A rental with an option to buy is stored as a subtype of sale. */
export class ListingTypeTHSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    if (this.fieldName && listing.subTypeCode === Opt) return Opt
    return this.standardRead(listing, defaultValue)
  }

  serialize(listing: ListingRecord, value: unknown) {
    resetOffer(listing, value)
    listing.subTypeCode = value === Opt ? Opt : null
    write(listing, this.fieldName, value === Opt ? Sale : value)
  }
}
