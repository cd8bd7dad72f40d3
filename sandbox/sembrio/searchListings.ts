import type { ListingsSearch } from '@sbo/stores/listings/ListingsSearch'
import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { levelsOf, propertyCategoryOf, propertyTypeOf, referenceOf } from './listing'
import { detailsOf, isDegraded } from './listingDetails'
import { tierOf } from './quotes'

export type Search = Partial<ListingsSearch> & { isDegraded?: boolean | null }

/** Whatever is asked for in a list of the agent's listings, but for their status. */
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
    const { isAuction, unitType } = detailsOf(listing, project)
    const answers: [unknown, unknown][] = [
      [search.isDegraded, isDegraded(listing)],
      [search.channelCode, referenceOf('channels', listing.type === 'SALE' ? 1 : 2)?.code],
      [search.isAuction, isAuction],
      [search.propertyCategoryTypeCode, propertyCategoryOf(project)?.code],
      [search.propertyTypeCode, propertyTypeOf(project)?.code],
      [search.unitTypeCode, unitType?.code],
      [search.listingProductCode, tier.code],
      [search.organisationId, world.agents.get(listing.agentId)?.agencyId],
      [search.listerId, listing.agentId],
      [search.quality, listing.qualityScore >= 70],
      [search.isAutoUpgrade, tier.isAuto === true]
    ]
    const names = [listing.id, listing.title.en, ...Object.values(levels).map(level => level?.text.en_GB)]
    return (
      answers.every(([wanted, own]) => wanted === undefined || wanted === null || wanted === own) &&
      // Nobody here lists for somebody else.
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
