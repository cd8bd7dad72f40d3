import { ListingStatusCodes } from '../../../../base/constants/listings'

/** Text IDs of the filters' labels. */
export const ListingTypeFilters = {
  ActiveListings: 'my_listings_summary.filter.active_listings',
  SuspendedListings: 'my_listings_summary.filter.suspended_listings',
  PastListings: 'my_listings_summary.filter.past_listings',
  Draft: 'my_listings_summary.filter.draft'
} as const
export type ListingTypeFilter = (typeof ListingTypeFilters)[keyof typeof ListingTypeFilters]

/** Listing status by filter, for the widget's links to the listings screen. */
export const statusOfFilter: Record<ListingTypeFilter, string> = {
  [ListingTypeFilters.ActiveListings]: ListingStatusCodes.Active,
  [ListingTypeFilters.SuspendedListings]: ListingStatusCodes.Suspended,
  [ListingTypeFilters.PastListings]: ListingStatusCodes.Past,
  [ListingTypeFilters.Draft]: ListingStatusCodes.Draft
}

/** Statuses of the listings in the preview. Active listings have no preview, only numbers. */
export const previewedStatus: Partial<Record<ListingTypeFilter, string>> = {
  [ListingTypeFilters.SuspendedListings]: 'SUSP',
  [ListingTypeFilters.PastListings]: 'EXP,COMP,DEL',
  [ListingTypeFilters.Draft]: 'DRAFT'
}

export const CARD_WIDTH = 328
export const CARD_HEIGHT = 112
export const THUMBNAIL_SIZE = 48
