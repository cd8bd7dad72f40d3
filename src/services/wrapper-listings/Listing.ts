import type { ListingStatus } from '../dorvelle-api/ListingStatus'
import type { Marketplace } from './Marketplace'

/** In an update, null empties a value and a missing one stays as it was. */
type Value<T> = T | null

/** In seconds since 1970. */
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
  /** Code of the reference data, such as "CONDO". */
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

/** What an agent says about a listing: sent when it is saved, and read back when it is edited. */
export interface ListingDetails {
  listingType?: { code?: Value<string>; subTypeCode?: Value<string> }
  /** The agent as buyers see them: contacts by the kind of lister. */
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
    /** The many smaller facts, each under the name that it is saved by. */
    [detail: string]: unknown
  }
  referenceNumber?: Value<string>
  referenceNote?: Value<string>
}

/** A picture or a film of a listing. In `urlTemplate`, "${viewType}" stands for the size that is wanted. */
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
  /** Sizes that have an address of their own. */
  V150?: string
  V550?: string
  /** In degrees. */
  rotationAngle?: number
  savedRotationAngle?: number
  /** Of films, from here on. */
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
  /** Ids of the project's photos that the listing does without. */
  excludedProjectPhotos: number[]
  /** Ids of the project's floor plans that it shows. */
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
  /** The marketplaces on which the listing is no draft. */
  postedOnBrands: Marketplace[]
  cover?: ListingMedia
  media: OwnMedia<ListingMedia> & {
    /** In place of `cover`, perhaps in a list. */
    cover?: ListingMedia | ListingMedia[]
    listingSitePlans: ListingMedia[]
    project: ListingMedia[]
    projectFloorPlans: ListingMedia[]
  }
}
