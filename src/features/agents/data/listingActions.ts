import type { ListingCard } from '@core/agent-profile/ListingCard'
import type { ActiveListingsQuery } from '@service/marketplace-bff/ListingsApi'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { type Id, pickByIds } from './ids'
import { localeQuery } from './localeQuery'
import { withTextIds } from './storedProfile'

export async function fetchActiveListings(
  this: AgentProfileRepository,
  { listingType = 'sale', ...query }: ActiveListingsQuery
): Promise<ListingCard[]> {
  const { data } = await this.listingsApi.getActiveListings({ ...localeQuery(), ...query, listingType })
  return withTextIds(listingType === 'rent' ? data?.rentlistings : data?.salelistings) ?? []
}

export async function fetchActiveListingsClusters(this: AgentProfileRepository, query: ActiveListingsQuery) {
  return (await this.listingsApi.getActiveListingClusters(query)).data
}

/** Loads residential and commercial listings. Those that match `isCommercial` come first. */
export async function getAllActiveListings(
  this: AgentProfileRepository,
  query: ActiveListingsQuery
): Promise<ListingCard[]> {
  const kinds = [query, { ...query, isCommercial: !query.isCommercial }]
  const responses = await Promise.all(
    kinds.flatMap(kind => [
      this.fetchActiveListings({ ...kind, listingType: 'sale' }),
      this.fetchActiveListings({ ...kind, listingType: 'rent' })
    ])
  )
  return responses.flat()
}

export function fetchListingDetails(this: AgentProfileRepository, query: { listingId: Id }) {
  return this.listingsApi.getListingDetails(query)
}

export function updateHighlightedListings(
  this: AgentProfileRepository,
  selection: { listingIds: string[] },
  options: readonly ListingCard[] = [],
  original?: readonly string[]
) {
  return this.parts.sendList('highlightedListings', selection.listingIds, original, listingIds =>
    this.changeThenRefresh(
      () => this.listingsApi.updateHighlightedListings({ listingIds }),
      ({ highlightedListings }) => ({
        highlightedListings: pickByIds(listingIds, [...options, ...(highlightedListings ?? [])], ({ id }) => id)
      })
    )
  )
}
