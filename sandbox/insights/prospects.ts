import type { ProspectFilters } from '@kvo/features/scoutvale/model/buildApiFilters'
import type { ProspectRecord } from '@kvo/features/scoutvale/ProspectRecord'
import { createPerWorld } from '../createPerWorld'
import { priceOf } from '../data/makeListings'
import { transactions } from '../data/transactions'
import type { Coordinates, Project } from '../data/types'
import { countryTables, type World } from '../data/World'

interface Prospect extends ProspectRecord {
  project: Project
}

const typeOf: Partial<Record<Project['group'], string>> = { H: 'HDB', N: 'CONDO', L: 'LANDED' }

/** Last sale of every home in Singapore. Its buyer is the home's current owner. */
const ownedHomes = createPerWorld(world => {
  const seenHomes = new Set<number>()
  return transactions(world).flatMap(({ type, country, home, date, price, ...periods }): Prospect[] => {
    const project = world.projects.get(home.projectId)!
    const propertySubtype = typeOf[project.group]
    if (type !== 'SALE' || country !== 'sg' || !propertySubtype || seenHomes.has(home.id)) return []
    seenHomes.add(home.id)
    const area = home.area ?? project.unitTypes[0]!.area
    const value = priceOf(project, area, 'SALE', home.floor ?? 1, countryTables.sg)
    const isHouse = project.group === 'L'
    return [
      {
        project,
        id: String(home.id),
        ...(isHouse ? {} : { projectName: project.name.en }),
        unstructuredAddress: `${home.block} ${project.street} SINGAPORE ${home.postalCode}`.toUpperCase(),
        buildingNumber: home.block,
        floorNumber: home.floor === undefined ? undefined : String(home.floor).padStart(2, '0'),
        unitNumber: home.stack,
        propertySubtype,
        bedrooms: home.bedrooms,
        bathrooms: home.bathrooms,
        areaSqft: home.area,
        leaseType: home.tenure === 'FREEHOLD' ? 'F' : 'L',
        estimatedValue: value,
        estimatedGainsValue: value - price,
        estimatedGainsPercent: Math.round(((value - price) / price) * 1000) / 10,
        lastTransactionDate: date,
        lastTransactionPrice: price,
        ssdMopDate: periods.stampDutyUntil ?? periods.minimumOccupationUntil
      }
    ]
  })
})

/** Distance within which two locations count as near each other, in degrees. About a kilometre. */
const nearby = 0.01
const isNear = (a: Coordinates, b: Coordinates) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude) < nearby

function isIn(world: World, { project }: Prospect, filters: ProspectFilters): boolean {
  const { projectId, district, planningArea, streetName, latitude, longitude } = filters
  const places = world.placesAbove(project.placeId)
  if (projectId) return String(project.id) === projectId
  if (district) return places.some(({ id }) => id === district)
  if (planningArea) return places.some(({ name }) => name.en === planningArea)
  if (streetName) return project.street === streetName
  return !latitude || !longitude || isNear(project, { latitude, longitude })
}

/** Returns the homes of owners who may sell, in the requested order. */
export function findProspects(
  world: World,
  filters: ProspectFilters,
  { field, direction }: { field?: string; direction?: string }
): ProspectRecord[] {
  const within = (value: number | string | undefined, from?: number | string, to?: number | string) =>
    (from === undefined || (value !== undefined && value >= from)) &&
    (to === undefined || (value !== undefined && value <= to))
  const { propertyType, leaseType, bedrooms, bathrooms } = filters
  const found = ownedHomes(world).filter(
    each =>
      isIn(world, each, filters) &&
      (!propertyType || each.propertySubtype === propertyType.toUpperCase()) &&
      (!leaseType || each.leaseType === leaseType) &&
      (!bedrooms || bedrooms.includes(each.bedrooms)) &&
      (!bathrooms || bathrooms.includes(each.bathrooms)) &&
      within(each.ssdMopDate, filters.ssdDateFrom ?? filters.mopDateFrom, filters.ssdDateTo ?? filters.mopDateTo) &&
      within(each.lastTransactionDate, filters.lastTransactionDateFrom) &&
      within(each.estimatedGainsPercent, filters.gainsPercentFrom) &&
      within(each.estimatedValue, filters.valuationFrom, filters.valuationTo) &&
      within(each.areaSqft, filters.sizeSqftFrom, filters.sizeSqftTo)
  )
  const key = (each: Prospect) =>
    field === 'ssdMopDate'
      ? (each.ssdMopDate ?? '')
      : field === 'estimatedGainsPercent'
        ? each.estimatedGainsPercent
        : each.estimatedValue
  const sign = direction === 'asc' ? 1 : -1
  return found
    .sort((a, b) => (key(a) === key(b) ? Number(a.id) - Number(b.id) : key(a) < key(b) ? -sign : sign))
    .map(({ project, ...record }) => record)
}
