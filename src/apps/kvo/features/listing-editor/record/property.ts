import { replaceQuotes } from '@core/texts/replaceQuotes'
import { FieldSerializer } from './FieldSerializer'
import { keepMembers } from './keepMembers'
import type { ListingRecord } from './ListingRecord'
import { hasRoomMark, ROOM_MARK } from './listingType'
import { isFilled, read, write } from './paths'

/** A project found by the location search. */
export interface LocationSuggestion {
  objectId: number | string
  displayText: string
  displayType?: string
  properties?: { propertyTypeGroup?: string }
}

const NAME = '$.property.name'

const keptMembers = ['property', 'location', 'agent', 'typeCode', 'subTypeCode', 'statusCode', 'id', 'media', 'sizes']

export class PropertyLocationSerializer extends FieldSerializer {
  override deserialize(listing: ListingRecord, defaultValue?: unknown) {
    if (isFilled(listing.location?.name)) return listing.location?.name
    if (!isFilled(defaultValue)) return read(listing, NAME)
    write(listing, this.fieldName, defaultValue)
    return defaultValue
  }

  /** `value` is a name entered by hand, or a selected search suggestion. */
  override serialize(listing: ListingRecord, value: unknown) {
    if (typeof value === 'string') nameProperty(listing, replaceQuotes(value))
    else if (isFilled(value)) moveTo(listing, value as LocationSuggestion)
  }
}

function nameProperty(listing: ListingRecord, name: string) {
  listing.property ??= {}
  listing.location ??= {}
  if (!name) return
  listing.property.name = name
  listing.location.name = name
}

function moveTo(listing: ListingRecord, { objectId, displayText, displayType, properties }: LocationSuggestion) {
  const isRoom = hasRoomMark(listing)
  listing.property = {
    id: objectId,
    name: displayText,
    typeCode: [properties?.propertyTypeGroup ?? ''],
    typeGroup: displayType
  }
  listing.location = { name: displayText, postalCode: listing.location?.postalCode, ...masksOf(listing) }
  keepMembers(listing, keptMembers)
  removeLibraryMedia(listing)
  if (isRoom) listing.sizes = { bedrooms: { value: ROOM_MARK } }
  else delete listing.sizes
  listing.propertyUnit = { furnishingCode: null, furnishingText: null }
}

/** Returns the flags that hide the unit number or the exact location from buyers, if they are set. */
export const hiddenFlagsOf = ({ location }: ListingRecord) => ({
  ...(location?.maskUnitNumber === true && { maskUnitNumber: true }),
  ...(location?.maskLocation && { maskLocation: true })
})

/**
 * Returns the flags that hide details from buyers after the listing has moved to another building. Keeps the existing
 * flags, and hides the unit number unless the agent has chosen to show it.
 */
export const masksOf = (listing: ListingRecord) => ({
  maskUnitNumber: listing.location?.maskUnitNumber ?? true,
  ...hiddenFlagsOf(listing)
})

/** Removes the previous project's media after the agent has chosen another building. The agent's uploads stay. */
export function removeLibraryMedia(listing: ListingRecord): void {
  const { property: photos, propertyFloorplans, excluded, ...media } = listing.media ?? {}
  if (listing.media) listing.media = media
}

/** Stores the name of a building entered by hand. */
export class PropertyNewLocationSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    write(listing, NAME, value)
    super.serialize(listing, value)
  }
}
