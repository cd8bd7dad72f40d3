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
    const wanted = [search[`locationLevel${level}`], search[`locationLevel${level}NanoId`]].filter(Boolean)
    return wanted.length > 0 ? [{ key: `level${level}` as const, wanted }] : []
  })

  return world.listingsOf(agentId).filter(listing => {
    const project = world.projects.get(listing.projectId)
    const levels = levelsOf(world, listing.placeId, project)
    const tier = tierOf(listing, now)
    const own = (name: Parameters<typeof answerOf>[2]) => answerOf(world, listing, name)
    const answers: [unknown, unknown][] = [
      [search.isDegraded, isDegraded(listing)],
      [search.channelCode, own('channelCode')],
      [search.isAuction, own('isAuction')],
      [search.propertyCategoryTypeCode, own('propertyCategoryTypeCode')],
      [search.propertyTypeCode, own('propertyTypeCode')],
      [search.unitTypeCode, own('unitTypeCode')],
      [search.listingProductCode, tier.code],
      [search.organisationId, world.agents.get(listing.agentId)?.agencyId],
      [search.listerId, listing.agentId],
      [search.quality, listing.qualityScore >= 70],
      [search.isAutoUpgrade, tier.isAuto === true]
    ]
    const names = [listing.id, listing.title.en, ...Object.values(levels).map(level => level?.text.en_GB)]
    return (
      answers.every(([wanted, own]) => wanted === undefined || wanted === null || wanted === own) &&
      // No agent here has listings on behalf of others.
      search.listingListerType !== 'secondary' &&
      listing.price >= (search.fromPrice ?? 0) &&
      listing.price <= (search.toPrice ?? Number.POSITIVE_INFINITY) &&
      places.every(({ key, wanted }) => wanted.includes(levels[key]?.id) || wanted.includes(levels[key]?.nanoId)) &&
      (!text ||
        names.some(name =>
          String(name ?? '')
            .toLowerCase()
            .includes(text)
        ))
    )
  })
}
