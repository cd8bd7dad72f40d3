import type { ListingsSearch } from '@sbo/stores/listings/ListingsSearch'
import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { answerOf } from './answers'
import { isDegraded } from './listingDetails'
import { levelsOf } from './projects'
import { tierOf } from './quotes'

export type Search = Partial<ListingsSearch> & { isDegraded?: boolean | null }

/** Returns the agent's listings that match all filters except the status. */
export function searchListings(world: World, now: Date, agentId: number, search: Search): Listing[] {
  const text = search.searchText?.trim().toLowerCase()
  const places = (['1', '2', '3', '5'] as const).flatMap(level => {
    const ids = [search[`locationLevel${level}`], search[`locationLevel${level}NanoId`]].filter(Boolean)
    return ids.length > 0 ? [{ key: `level${level}` as const, ids }] : []
  })

  return world.listingsOf(agentId).filter(listing => {
    const project = world.projects.get(listing.projectId)
    const levels = levelsOf(world, listing.placeId, project)
    const tier = tierOf(listing, now)
    const answerTo = (name: Parameters<typeof answerOf>[2]) => answerOf(world, listing, name)
    const filters: [unknown, unknown][] = [
      [search.isDegraded, isDegraded(listing)],
      [search.channelCode, answerTo('channelCode')],
      [search.isAuction, answerTo('isAuction')],
      [search.propertyCategoryTypeCode, answerTo('propertyCategoryTypeCode')],
      [search.propertyTypeCode, answerTo('propertyTypeCode')],
      [search.unitTypeCode, answerTo('unitTypeCode')],
      [search.listingProductCode, tier.code],
      [search.organisationId, world.agents.get(listing.agentId)?.agencyId],
      [search.listerId, listing.agentId],
      [search.quality, listing.qualityScore >= 70],
      [search.isAutoUpgrade, tier.isAuto === true]
    ]
    const names = [listing.id, listing.title.en, ...Object.values(levels).map(level => level?.text.en_GB)]
    return (
      filters.every(([value, ownValue]) => value === undefined || value === null || value === ownValue) &&
      // No agent in the sandbox has listings on behalf of other agents.
      search.listingListerType !== 'secondary' &&
      listing.price >= (search.fromPrice ?? 0) &&
      listing.price <= (search.toPrice ?? Number.POSITIVE_INFINITY) &&
      places.every(({ key, ids }) => ids.includes(levels[key]?.id) || ids.includes(levels[key]?.nanoId)) &&
      (!text ||
        names.some(name =>
          String(name ?? '')
            .toLowerCase()
            .includes(text)
        ))
    )
  })
}
