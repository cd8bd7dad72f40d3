import type { AutoRepostSchedule, ManagedListing } from '@service/bff/ManagedListing'
import { ListingStatusCodes } from '../../base/constants/listings'

export type ListingId = number | string

/** An ad product as a listing's card offers it. */
export interface AdProduct {
  productType: string
  isActive: boolean
  isDisabled?: boolean
  isAuto?: boolean
  creditsCharged?: number | null
  durationInWeeks?: number | null
  startDate?: string | null
  endDate?: string | null
  /** Of Zephra Pro: its free places, and whether the agent is told of new ones. */
  slotsLeft?: number
  productNotificationStatus?: boolean
  /** These belong to the auto-repost. */
  autoRepostId?: number
  isPaused?: boolean
  pausedText?: string
  recurring?: number | null
  schedules?: AutoRepostSchedule['schedules']
}

export interface ListingIssue {
  /** Such as "missing_cover_photo"; see `MY_LISTING_ISSUE_CODE`. */
  code: string
}

/** By listing. Where none has any, the service answers with an empty list. */
export type IssuesByListing = Record<string, ListingIssue[]> | never[]

/** Where the listing stands in its buyers' search results. */
export interface RankingData {
  listingId: ListingId
  rank?: number
  total?: number
  updatedAt?: string
}

/** A listing as the store holds it: never changed, only replaced. */
export interface Listing extends Omit<ManagedListing, 'products'> {
  products: AdProduct[]
  /** What the agent should mend; resolves to nothing when that cannot be read. */
  listingIssues?: Promise<IssuesByListing | undefined>
  rankingData?: RankingData
}

/** Stands among the listings, but is none. */
export interface Advertisement {
  id: 3
  isAdvertising: true
}

export type Row = Listing | Advertisement

/** Whether it is on the market. Without a status, it is. */
export const isActive = ({ statusCode }: { statusCode?: string }): boolean =>
  !statusCode || statusCode === ListingStatusCodes.Active

export const isSameId = (one: ListingId | undefined, other: ListingId | undefined): boolean =>
  String(one) === String(other)
