import type { FoundEnquirer, LeadListing } from './Lead'
import type { LeadListVariables } from './leadQueries'

export const SearchResultTabKey = { Listing: 'Listing', Enquirer: 'Enquirer' } as const

/** The tabs of the search, in display order. */
export const searchTabs = [SearchResultTabKey.Listing, SearchResultTabKey.Enquirer] as const

export interface SearchPreferences {
  tabKey: (typeof searchTabs)[number]
  tabIndex: number
  /** Limits the list to leads for this listing. */
  selectedListing: LeadListing | null
  /** Limits the list to leads from this enquirer. */
  selectedEnquirer: FoundEnquirer | null
}

export const noSearch: SearchPreferences = {
  tabKey: SearchResultTabKey.Listing,
  tabIndex: 0,
  selectedListing: null,
  selectedEnquirer: null
}

/**
 * Returns the query variables for the selection. Prefers the phone number: enquirers don't always give their email
 * address.
 */
export function searchParams({ selectedListing, selectedEnquirer }: SearchPreferences): LeadListVariables {
  if (selectedListing?.id) return { listingId: String(selectedListing.id) }
  const { mobileHash, email } = selectedEnquirer ?? {}
  return mobileHash ? { consumerMobileHash: mobileHash } : email ? { consumerEmail: email } : {}
}
