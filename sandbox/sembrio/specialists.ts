import { referenceData } from '@sbo/base/codes/referenceData'
import { createPerWorld } from '../createPerWorld'
import type { Agent, Listing } from '../data/types'
import type { World } from '../data/World'
import { levelsOf } from './projects'
import { tierOf } from './quotes'
import { referenceOf } from './references'
import type { SchemaPart } from './SchemaPart'

const { featured, standard } = referenceData.productCodes

interface Place {
  type: 'area' | 'condo'
  placeId: string
  projectId?: number
  /** Number of online listings that make an agent a specialist in this place. Standard listings don't count. */
  requiredListings: number
}

const cityOf = (world: World, { placeId }: Listing) => world.placeOfLevel(placeId, 'city')?.id

/** Counts the agent's online listings in a place that have at least the featured tier. */
function countIn(
  world: World,
  now: Date,
  agent: Agent,
  { placeId, projectId }: Omit<Place, 'type' | 'requiredListings'>
) {
  const counted = world.listingsOf(agent.id).filter(listing => {
    const isThere = projectId ? listing.projectId === projectId : cityOf(world, listing) === placeId
    return isThere && listing.status === 'ACT' && tierOf(listing, now).code !== standard
  })
  return counted.length
}

/**
 * Places for the first sample agent: a city in which the agent is a specialist, and a building in which the agent has
 * too few listings to be one.
 */
const places = createPerWorld(world => {
  const now = new Date(world.started)
  const agent = world.agentNamed('agent.sembrio@example.com')
  const online = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
  const areas = [...new Set(online.flatMap(listing => cityOf(world, listing) ?? []))]
  const counts = areas.map(placeId => ({ placeId, count: countIn(world, now, agent, { placeId }) }))
  const [area] = counts.sort((one, other) => other.count - one.count)
  const condo = online.find(({ projectId }) => world.projects.get(projectId)?.group === 'N')
  const found: Place[] = []
  if (area) found.push({ type: 'area', placeId: area.placeId, requiredListings: Math.min(3, area.count) })
  if (condo) {
    const { placeId, projectId } = condo
    found.push({
      type: 'condo',
      placeId,
      projectId,
      requiredListings: countIn(world, now, agent, { placeId, projectId }) + 2
    })
  }
  return found
})

const placesOf = (world: World, { username }: Agent) => (username === 'agent.sembrio@example.com' ? places(world) : [])

export const specialists: SchemaPart = {
  schema: `
    extend type Query { summarySpecialist: SummarySpecialist, summaryDetailSpecialist: SummaryDetailSpecialistList }
    type SummarySpecialist { errors: [String!], config: SpecialistConfig }
    type SpecialistConfig { listingNumber: Int, productGroup: SpecialistProduct }
    type SpecialistProduct { id: Int, code: Int, label: String, description: String }
    type SummaryDetailSpecialistList { data: [SummarySpecialistDetail!] }
    type SpecialistPlace { id: ID, text: LocalizedText }
    type SpecialistType { id: Int, code: Int, description: String, label: String }
    type SummarySpecialistDetail {
      id: ID
      numberOfListing: Int
      status: Reference
      type: SpecialistType
      building: SpecialistPlace
      locationLevel2: SpecialistPlace
      startDate: String
      expiryDate: String
      config: SpecialistConfig
    }`,
  Query: {
    summarySpecialist(_, { var: { world, agent, clock } }) {
      const incompletePlace = placesOf(world, agent).find(
        place => countIn(world, clock.date(), agent, place) < place.requiredListings
      )
      if (placesOf(world, agent).length === 0) return null
      const productGroup = { id: featured, ...referenceOf('listingProducts', featured) }
      const errors = incompletePlace ? ['INSUFFICIENT_ONLINE_PRODUCT_LISTING'] : null
      return { errors, config: { listingNumber: incompletePlace?.requiredListings ?? 0, productGroup } }
    },
    summaryDetailSpecialist(_, { var: { world, agent, clock } }) {
      const data = placesOf(world, agent).map((place, index) => {
        const { level2, level5 } = levelsOf(world, place.placeId, world.projects.get(place.projectId))
        const isArea = place.type === 'area'
        const label = isArea ? 'Area specialist' : 'Condo specialist'
        return {
          id: index + 1,
          numberOfListing: countIn(world, clock.date(), agent, place),
          status: { code: 1, label: 'Active' },
          type: { id: isArea ? 2 : 1, code: isArea ? 2 : 1, description: label, label },
          building: level5,
          locationLevel2: level2,
          startDate: new Date(world.started - 40 * 86_400_000).toISOString(),
          expiryDate: new Date(world.started + 50 * 86_400_000).toISOString(),
          config: {
            listingNumber: place.requiredListings,
            productGroup: { id: featured, ...referenceOf('listingProducts', featured) }
          }
        }
      })
      return { data }
    }
  }
}
