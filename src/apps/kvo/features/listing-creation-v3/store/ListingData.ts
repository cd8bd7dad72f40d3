import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { type FeatureSource, ListingSubType } from '../../../base/constants/listingCodes'

/** Null means that the agent hasn't answered. */
type Answer<T> = T | null

export interface Moment {
  date: string
  /** Unix time in seconds. */
  unix: number
}

export interface Area {
  value: Answer<number>
  unit: string
}

export interface ListingFeature {
  code: string
  description: string
  /** The form field in which the agent selected the feature. */
  source: (typeof FeatureSource)[keyof typeof FeatureSource]
}

/** A photo, video, virtual tour or floor plan of the listing. */
export interface Medium {
  id: number
  caption: string
  statusCode: string
  /** The reason for a suspension, already translated. */
  suspReason?: string | null
  appealComment?: string | null
  appealSent?: boolean
  sortOrder: number
  isCover?: boolean
  V150?: string
  V550?: string
  rotationAngle?: number
  file?: string
  thumb?: string
  embed_html?: string
  convertedVideoUrls?: string[]
}

/** A floor plan or photo from the project's library. */
export interface ProjectMedium {
  id: number
  caption?: string
  url?: string
  V150?: string
  V550?: string
  sortOrder?: number
}

/** The listing in the form's format. `toApiListing` converts it to the service's. */
export interface ListingData {
  id: Answer<number>
  statusCode: Answer<ListingStatus>
  isCommercial: Answer<boolean>
  typeCode: Answer<string>
  rentalType: Answer<string>
  leaseTermCode: Answer<string>
  /** The ad products that the listing has now. */
  products: unknown[]
  dates: { available: Answer<Moment>; expiry: Answer<Moment> }
  headlines: Record<string, string>
  descriptions: Record<string, string>
  localizedHeadline: Answer<string>
  localizedDescription: Answer<string>
  price: { type: Answer<string>; value: Answer<number> }
  sizes: {
    bedrooms: { value: Answer<number> }
    bathrooms: { value: Answer<number> }
    floorArea: Area[]
    landArea: Area[]
  }
  location: {
    /** ID of the address in the project database. */
    id: Answer<number>
    regionCode: Answer<string>
    districtCode: Answer<string>
    districtText: Answer<string>
    areaCode: Answer<string>
    hdbEstateCode: Answer<string>
    postalCode: Answer<string>
    streetNumber: Answer<string>
    streetName1: Answer<string>
    /** The floor and the unit, as in "12-05". */
    unit: Answer<string>
    latitude: Answer<number>
    longitude: Answer<number>
    maskLocation: Answer<boolean>
    /** Hides the unit number from buyers. Only other editors have a field for it. */
    maskUnitNumber?: Answer<boolean>
  }
  property: {
    id: Answer<number>
    /** ID of a building that was entered by hand. */
    temporaryId: Answer<number>
    name: Answer<string>
    typeGroup: Answer<string>
    typeCode: Answer<string>
    tenureCode: Answer<string>
    topYear: Answer<number>
    totalUnits: Answer<number>
    floors: Answer<number>
    amenities: { code: string; description: string }[]
  }
  propertyUnit: {
    features: ListingFeature[]
    /** The furnishing of a home, or the condition of commercial property. */
    furnishingCode: Answer<string>
    tenureCode: Answer<string>
    tenancy: { value: Answer<string>; tenantedUntilDate: Answer<Moment> }
    propertyUses: { code: string; description: string }[]
    floorLevelCode: Answer<string>
    hdbTypeCode: Answer<string>
    maintenanceFee: Answer<number>
    centralAircon: Answer<boolean>
    isHighCeiling: Answer<boolean>
    ceilingHeight: Answer<number>
    floorLoadingCategory: Answer<string>
    floorLoading: Answer<number>
    ramp: Answer<boolean>
    liftCargo: Answer<number>
    liftPassenger: Answer<number>
    liftCapacity: Answer<number>
    electricityPhase: Answer<string>
    electricitySupply: Answer<number>
    parkingSpaces: Answer<number>
    parkingFees: Answer<string>
    roomType: Answer<string>
    maxTenants: Answer<number>
    tenantGender: Answer<string>
    cookingType: Answer<string>
    ownerStays: Answer<boolean>
    petFriendly: Answer<boolean>
    visitorsAllowed: Answer<boolean>
    utilitiesIncluded: Answer<boolean>
    wifiIncluded: Answer<boolean>
    diversityFriendly: Answer<boolean>
    sellerResidency: Answer<string>
    quotaSpr: Answer<boolean>
    quotaEthnic: Answer<boolean>
  }
  agent: {
    alternativeAgent: Answer<string>
    alternativeCeaRegistrationNo: Answer<string>
    alternativeEmail: Answer<string>
  }
  media: {
    listing: Medium[]
    listingVideos: Medium[]
    listingVirtualTours: Medium[]
    listingFloorplans: Medium[]
    /** Floor plans picked from the project's library. */
    propertyFloorplans: ProjectMedium[]
    /** Photos of the project. */
    property: ProjectMedium[]
    /** IDs of the project's photos that the agent has hidden. */
    excluded?: number[]
  }
}

/** Like `Partial`, but also for nested objects. Arrays and objects that only contain strings don't become partial. */
export type DeepPartial<T> = T extends readonly unknown[] | Record<string, string>
  ? T
  : T extends object
    ? { [K in keyof T]?: DeepPartial<T[K]> }
    : T

/** A new listing. Resetting a listing only clears the properties that this object contains. */
export const initialListing: ListingData = {
  id: null,
  statusCode: null,
  isCommercial: null,
  typeCode: null,
  // Must be a whole unit: a listing for sale resets the rental type to this value, and rooms can't be for sale.
  rentalType: ListingSubType.Unit,
  leaseTermCode: null,
  products: [],
  dates: { available: null, expiry: null },
  headlines: {},
  descriptions: {},
  localizedHeadline: null,
  localizedDescription: null,
  // The default price type has an empty code.
  price: { type: '', value: null },
  sizes: { bedrooms: { value: null }, bathrooms: { value: null }, floorArea: [], landArea: [] },
  location: {
    id: null,
    regionCode: null,
    districtCode: null,
    districtText: null,
    areaCode: null,
    hdbEstateCode: null,
    postalCode: null,
    streetNumber: null,
    streetName1: null,
    unit: null,
    latitude: null,
    longitude: null,
    maskLocation: null
  },
  property: {
    id: null,
    temporaryId: null,
    name: null,
    typeGroup: null,
    typeCode: null,
    tenureCode: null,
    topYear: null,
    totalUnits: null,
    floors: null,
    amenities: []
  },
  propertyUnit: {
    features: [],
    furnishingCode: null,
    tenureCode: null,
    tenancy: { value: null, tenantedUntilDate: null },
    propertyUses: [],
    floorLevelCode: null,
    hdbTypeCode: null,
    maintenanceFee: null,
    centralAircon: null,
    isHighCeiling: null,
    ceilingHeight: null,
    floorLoadingCategory: null,
    floorLoading: null,
    ramp: null,
    liftCargo: null,
    liftPassenger: null,
    liftCapacity: null,
    electricityPhase: null,
    electricitySupply: null,
    parkingSpaces: null,
    parkingFees: null,
    roomType: null,
    maxTenants: null,
    tenantGender: null,
    cookingType: null,
    ownerStays: null,
    petFriendly: null,
    visitorsAllowed: null,
    utilitiesIncluded: null,
    wifiIncluded: null,
    diversityFriendly: null,
    sellerResidency: null,
    quotaSpr: null,
    quotaEthnic: null
  },
  agent: { alternativeAgent: null, alternativeCeaRegistrationNo: null, alternativeEmail: null },
  media: {
    listing: [],
    listingVideos: [],
    listingVirtualTours: [],
    listingFloorplans: [],
    propertyFloorplans: [],
    property: []
  }
}
