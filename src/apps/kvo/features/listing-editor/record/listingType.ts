import { COUNTRY, Countries } from '../../../base/constants/build'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'
import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'

const { Opt, Room, Sale } = ListingTypeCodes

export const BEDROOMS = '$.sizes.bedrooms.value'
/** This many bedrooms make a listing one of a room, or in Thailand one with an option to buy. */
export const ROOM_MARK = -1

export const hasRoomMark = (listing: ListingRecord): boolean => read(listing, BEDROOMS) === ROOM_MARK

/** Other editors tell rooms by the mark alone, whatever the type is. */
export const isRoom = (listing: ListingRecord): boolean =>
  listing.typeCode === Room || (COUNTRY !== Countries.Th && hasRoomMark(listing))

/** What a flat costs to buy is not what it costs to rent, and a room is smaller than its flat. */
function offerAnew(listing: ListingRecord, type: unknown) {
  const { price, sizes, rentalType } = listing
  if (isFilled(price?.value)) price!.value = undefined
  if (sizes?.floorArea && isRoom(listing) !== (type === Room)) delete sizes.floorArea
  // By this, other editors know rooms.
  if (type === Room ? rentalType : rentalType === Room) listing.rentalType = type === Room ? Room : 'UNIT'
}

export class ListingTypeSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    if (this.fieldName && hasRoomMark(listing)) return COUNTRY === Countries.Th ? Opt : Room
    return this.standardRead(listing, defaultValue)
  }

  serialize(listing: ListingRecord, value: unknown) {
    offerAnew(listing, value)
    if (value === Room || value === Opt) write(listing, BEDROOMS, ROOM_MARK)
    // Not 0, which is a studio: the form asks for the rooms.
    else if (hasRoomMark(listing)) write(listing, BEDROOMS, undefined)
    write(listing, this.fieldName, value)
  }
}

/** For rent with an option to buy is a kind of sale. */
export class ListingTypeTHSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    if (this.fieldName && listing.subTypeCode === Opt) return Opt
    return this.standardRead(listing, defaultValue)
  }

  serialize(listing: ListingRecord, value: unknown) {
    offerAnew(listing, value)
    listing.subTypeCode = value === Opt ? Opt : null
    write(listing, this.fieldName, value === Opt ? Sale : value)
  }
}
