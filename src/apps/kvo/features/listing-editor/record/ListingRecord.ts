/** Null clears a value in a request. Responses omit empty properties. */
type Value<T> = T | null

export interface Size {
  value?: Value<number | string>
  unit?: string
}

export interface DateRecord {
  /** Unix time in seconds. */
  unix?: Value<number>
  date?: Value<string>
}

export interface MediaRecord {
  id: number
  sortOrder?: number
  statusCode?: string
  caption?: string
  suspReason?: string
  appealSent?: boolean
  url?: string
  /** URL of a small thumbnail. `V550` is a larger one. */
  V150?: string
  V550?: string
  /** `file`, `embed_html` and `thumb` are only set for videos. */
  file?: string
  embed_html?: string
  thumb?: string
}

export interface FloorPlanRecord extends MediaRecord {
  name?: string
  bed?: number
  bath?: number
  floor_area?: number
  land_area?: number
}

export interface ListingMediaRecord {
  cover?: Value<Partial<MediaRecord>>
  listing?: MediaRecord[]
  listingFloorplans?: MediaRecord[]
  listingVideos?: MediaRecord[]
  listingVirtualTours?: MediaRecord[]
  /** The photos of the project's library that the listing shows. */
  property?: MediaRecord[]
  /** The floor plans chosen from the project's library. */
  propertyFloorplans?: FloorPlanRecord[]
  /** IDs of library media that the listing doesn't show. */
  excluded?: number[]
}

/**
 * A listing in the server's format. Not all properties are declared here, because the form's fields access them by
 * path. Always send the whole record, including undeclared properties.
 */
export interface ListingRecord {
  id?: number | string
  statusCode?: string
  typeCode?: Value<string>
  subTypeCode?: Value<string>
  isCommercial?: boolean
  agent?: { id?: number | string; name?: string }
  property?: Value<{
    id?: Value<number | string>
    /** Only set for a building that was entered by hand. */
    temporaryId?: number
    name?: string
    typeCode?: Value<string | string[]>
    typeGroup?: string
    tenureCode?: Value<string>
    [member: string]: unknown
  }>
  location?: {
    name?: string
    postalCode?: Value<string>
    latitude?: Value<number>
    longitude?: Value<number>
    regionCode?: Value<string>
    districtCode?: Value<string>
    /** Floor and unit, as in "12-34". */
    unit?: Value<string>
    streetNumber?: Value<string>
    streetName1?: Value<string>
    fullAddress?: string
    maskLocation?: boolean
    [member: string]: unknown
  }
  propertyUnit?: { tenureCode?: Value<string>; floorPosition?: Value<string>; [member: string]: unknown }
  sizes?: {
    bedrooms?: Value<{ value?: Value<number | string> }>
    bathrooms?: Value<{ value?: Value<number | string> }>
    floorArea?: Value<Size[]>
    [member: string]: unknown
  }
  price?: Value<{ value?: Value<number>; type?: Value<{ code?: string }>; [member: string]: unknown }>
  dates?: { available?: Value<DateRecord>; timezone?: string; expiry?: Value<DateRecord>; [member: string]: unknown }
  title?: string
  localizedTitle?: string
  localizedHeadline?: string
  titles?: Value<{ en?: string; th?: string }>
  media?: ListingMediaRecord
  [member: string]: unknown
}
