import type { AutoRepostSchedule, ManagedListing } from '@service/bff/ManagedListing'
import { ListingStatusCodes } from '../../base/constants/listings'

export type ListingId = number | string

/** An ad product as shown on a listing's card. */
export interface AdProduct {
  productType: string
  isActive: boolean
  isDisabled?: boolean
  isAuto?: boolean
  creditsCharged?: number | null
  durationInWeeks?: number | null
  startDate?: string | null
  endDate?: string | null
  /** Free slots of the ad product Zephra Pro. Like `productNotificationStatus`, undefined for other products. */
  slotsLeft?: number
  productNotificationStatus?: boolean
  /** All fields from here on are only set for auto-reposts. */
  autoRepostId?: number
  isPaused?: boolean
  pausedText?: string
  recurring?: number | null
  schedules?: AutoRepostSchedule['schedules']
}

export interface ListingIssue {
  /** For example "missing_cover_photo". See `MY_LISTING_ISSUE_CODE`. */
  code: string
}

/** Issues by listing ID. The service returns an empty array if there are none. */
export type IssuesByListing = Record<string, ListingIssue[]> | never[]

/** The listing's position in buyers' search results. */
export interface RankingData {
  listingId: ListingId
  rank?: number
  total?: number
  updatedAt?: string
}

/** A listing in the store. Never change one in place, only replace it. */
export interface Listing extends Omit<ManagedListing, 'products'> {
  products: AdProduct[]
  /** Issues that the agent should fix. Resolves to undefined if the issues can't be loaded. */
  listingIssues?: Promise<IssuesByListing | undefined>
  rankingData?: RankingData
}

/** Ad shown between the agent's listings. */
export interface Advertisement {
  id: 3
  isAdvertising: true
}

export type Row = Listing | Advertisement

/** Whether the listing is on the market. Listings without a status count as active. */
export const isActive = ({ statusCode }: { statusCode?: string }): boolean =>
  !statusCode || statusCode === ListingStatusCodes.Active

export const isSameId = (one: ListingId | undefined, other: ListingId | undefined): boolean =>
  String(one) === String(other)
