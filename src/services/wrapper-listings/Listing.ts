import type { ListingStatus } from '../dorvelle-api/ListingStatus'
import type { Marketplace } from './Marketplace'

/** In an update, null clears a value, and a missing value stays as it was. */
type Value<T> = T | null

/** A time, in seconds since 1970. */
interface Moment {
  timestamp: number
}

export interface ListingText {
  text: string
  /** "en" or "th". */
  locale: string
  brand: Marketplace
}

interface Size {
  value: number
  unit: string
}

interface Dimensions {
  size?: Size[]
  length?: Value<number>
  width?: Value<number>
}

interface Property {
  /** Code from the reference data, such as "CONDO". */
  subType?: Value<string>
  unitType?: Value<string>
}

interface VerifiedProject {
  id?: Value<number | string>
  locationId?: Value<number | string>
  property?: Property
}

interface UnverifiedProject {
  name?: Value<string>
  developerName?: Value<string>
  names?: Pick<ListingText, 'text' | 'locale'>[]
  tenureCode?: Value<string>
  completionYear?: Value<number>
  floors?: Value<number>
  facilities?: string[]
  property?: Property
  locationLevels?: Partial<Record<`level${200 | 300 | 500 | 600 | 700}Id`, Value<string>>> & {
    customLevels?: Value<{ level: number; customText: Value<string>; noDataForCertainLevel?: Value<boolean> }[]>
  }
  locationPoint?: Value<{ lat: number | string; lon: number | string }>
}

/** The details that an agent enters about a listing. Sent when the listing is saved, and loaded when it is edited. */
export interface ListingDetails {
  listingType?: { code?: Value<string>; subTypeCode?: Value<string> }
  /** The agent as shown to buyers. `metaByType` contains the licence and contact details for each `type` of lister. */
  lister?: {
    type: string
    metaByType: Record<string, { licence?: Value<string>; contacts: { type: string; value: string }[] }>
  }
  dates?: { available?: Value<Moment>; auction?: Value<Moment> }
  lease?: Value<{ code?: Value<string>; text?: Value<string>; yearRemaining?: Value<number> }>
  cobroke?: Value<boolean>
  location?: {
    address?: {
      postalCode?: Value<string>
      block?: Value<string>
      floor?: Value<string>
      unit?: Value<string>
      maskLocation?: boolean
      maskUnitNumber?: Value<boolean>
    }
    street?: Value<string>
    googleMapsPlusCode?: Value<string>
    hdbEstate?: Value<{ code?: Value<number | string> }>
  }
  project?: {
    type: 'verified' | 'unverified'
    metaByType: { verified?: VerifiedProject; unverified?: UnverifiedProject }
  }
  price?: { type?: Value<string>; min?: Value<number>; maintenanceFee?: Value<number> }
  parkingFee?: Value<number | string>
  headlines?: ListingText[]
  descriptions?: ListingText[]
  unitDetails?: {
    configuration?: { bedrooms?: Value<number>; bathrooms?: Value<number>; extrarooms?: Value<number> }
    dimensions?: { floor?: Value<Dimensions>; land?: Value<Dimensions>; room?: Value<Dimensions> }
    furnishing?: Value<string>
    /** All other details, by the service's name for the field. */
    [detail: string]: unknown
  }
  referenceNumber?: Value<string>
  referenceNote?: Value<string>
}

/** A picture or video of a listing. In `urlTemplate`, "${viewType}" is the placeholder for the size. */
export interface ListingMedia {
  id: number
  caption: string
  statusCode: string
  suspReason: Value<string>
  appealSent: boolean
  appealComment: Value<string>
  sortOrder: number
  isCover: boolean
  urlTemplate?: string
  /** URLs of the picture in fixed sizes. */
  V150?: string
  V550?: string
  /** In degrees. */
  rotationAngle?: number
  savedRotationAngle?: number
  /** This field and all below are for videos only. */
  url?: string
  embedHtml?: string
  thumbnailUrl?: string
  converted?: string[]
  isConverted?: boolean
  type?: string
  width?: number
  height?: number
}

interface OwnMedia<Item> {
  listingImages: Item[]
  listingVideos: Item[]
  listingFloorPlans: Item[]
  listingVirtualTours: Item[]
  /** IDs of the project's photos that the listing doesn't show. */
  excludedProjectPhotos: number[]
  /** IDs of the project's floor plans that the listing shows. */
  includedProjectFloorPlans: number[]
}

type MediaChoice = Pick<ListingMedia, 'id'> & Partial<ListingMedia>

export interface ListingPayload extends ListingDetails {
  media?: { [List in keyof OwnMedia<MediaChoice>]?: Value<OwnMedia<MediaChoice>[List]> } & {
    cover?: Value<Partial<MediaChoice> & { mediaType?: string }>
  }
}

export interface Listing extends ListingDetails {
  id: number
  version: number
  statusCode: ListingStatus
  /** The marketplaces on which the listing isn't a draft. */
  postedOnBrands: Marketplace[]
  cover?: ListingMedia
  media: OwnMedia<ListingMedia> & {
    /** The cover may be here instead of in the listing's own `cover`, and may be a list. */
    cover?: ListingMedia | ListingMedia[]
    listingSitePlans: ListingMedia[]
    project: ListingMedia[]
    projectFloorPlans: ListingMedia[]
  }
}
