import type { ListingCard } from '@core/agent-profile/ListingCard'
import type { ActiveListingsQuery } from '@service/marketplace-bff/ListingsApi'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { chosen, type Id } from './ids'
import { inOwnLanguage } from './inOwnLanguage'
import { withTextIds } from './storedProfile'

/** Loads the active listings of one type, sale or rent. The response may have no others. */
export async function fetchActiveListings(
  this: AgentProfileRepository,
  { listingType = 'sale', ...query }: ActiveListingsQuery
): Promise<ListingCard[]> {
  const { data } = await this.listingsApi.getActiveListings({ ...inOwnLanguage(), ...query, listingType })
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
  const answers = await Promise.all(
    kinds.flatMap(kind => [
      this.fetchActiveListings({ ...kind, listingType: 'sale' }),
      this.fetchActiveListings({ ...kind, listingType: 'rent' })
    ])
  )
  return answers.flat()
}

export function fetchListingDetails(this: AgentProfileRepository, asked: { listingId: Id }) {
  return this.listingsApi.getListingDetails(asked)
}

export function updateHighlightedListings(
  this: AgentProfileRepository,
  choice: { listingIds: string[] },
  offered: readonly ListingCard[] = [],
  seen?: readonly string[]
) {
  return this.parts.sendList('highlightedListings', choice.listingIds, seen, listingIds =>
    this.thenRefresh(
      () => this.listingsApi.updateHighlightedListings({ listingIds }),
      ({ highlightedListings }) => ({
        highlightedListings: chosen(listingIds, [...offered, ...(highlightedListings ?? [])], ({ id }) => id)
      })
    )
  )
}
