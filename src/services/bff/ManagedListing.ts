import type { ListingStatus } from '../dorvelle-api/ListingStatus'

/** In seconds since 1970. */
interface Moment {
  unix: number
}

/** An ad product that runs on a listing, or ran last. */
export interface ListingProduct {
  /** Such as "boost-v2". */
  productType: string
  isActive: boolean
  startDate: string
  endDate: string
}

/** A listing as the agent's lists show it. */
export interface ManagedListing {
  id: number
  version: number
  statusCode: ListingStatus
  title: string
  /** "SALE" or "RENT"; older listings have only the second. */
  listingTypeCode: string
  typeCode: string
  isCommercial: boolean
  property: { id?: number; typeCode: string; typeGroup: string; typeText: string }
  location: { districtText: string }
  /** No bedrooms are a studio, and -1 is a room for rent. */
  sizes: { bedrooms: { value: number; text: string } }
  products: ListingProduct[]
  latestProducts: ListingProduct[]
  /** In credits, by ad product. */
  charges: Record<string, number>
  /** In percent. */
  qualityScore: number
  dates: Partial<Record<'firstPosted' | 'lastPosted' | 'expiry', Moment>>
  notes?: string
}
