/** Null clears a value in a request. Responses leave empty members out. */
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
  /** Smaller versions of a photo. */
  V150?: string
  V550?: string
  /** Of a video: the uploaded file or the embed code, and a thumbnail. */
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
 * A listing in the format of the editor's service, which always needs the whole record back. Members not declared here
 * belong to the form's fields.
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
    /** Only set for a building that the services don't know yet. */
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
