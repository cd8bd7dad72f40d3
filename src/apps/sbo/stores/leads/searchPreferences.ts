import type { FoundEnquirer, LeadListing } from './Lead'
import type { LeadListVariables } from './leadQueries'

export const SearchResultTabKey = { Listing: 'Listing', Enquirer: 'Enquirer' } as const

/** The tabs of the search, in their order. */
export const searchTabs = [SearchResultTabKey.Listing, SearchResultTabKey.Enquirer] as const

export interface SearchPreferences {
  tabKey: (typeof searchTabs)[number]
  tabIndex: number
  /** Whose leads the list shows alone, if any. */
  selectedListing: LeadListing | null
  selectedEnquirer: FoundEnquirer | null
}

export const noSearch: SearchPreferences = {
  tabKey: SearchResultTabKey.Listing,
  tabIndex: 0,
  selectedListing: null,
  selectedEnquirer: null
}

/** People write with and without their address: a number finds more of their leads. */
export function searchParams({ selectedListing, selectedEnquirer }: SearchPreferences): LeadListVariables {
  if (selectedListing?.id) return { listingId: String(selectedListing.id) }
  const { mobileHash, email } = selectedEnquirer ?? {}
  return mobileHash ? { consumerMobileHash: mobileHash } : email ? { consumerEmail: email } : {}
}
