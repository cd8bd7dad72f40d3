import type {
  ProjectValuationEstimate,
  SimilarListingsRequest,
  SimilarListingsResponse,
  UnitValuationResponse
} from '@kvo/features/unit-insights/data/records'
import { median } from '../data/transactions'
import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { findRecords } from './transactionRecords'

/** Returns the latest comparable sales in a project. Without sales, there is no estimate. */
function comparables(world: World, projectId: string, bedrooms?: number | string) {
  const sales = findRecords(world, 'SALE', { propertyIdOssel: { eq: projectId } }).filter(({ psf }) => psf)
  const similar = sales.filter(each => String(each.bedrooms) === String(bedrooms))
  return (similar.length >= 3 ? similar : sales).slice(0, 20)
}

const spread = 0.07
/** Returns the median price per square foot of the latest sales. Older sales don't reflect the current price. */
const psfOf = (sales: ReturnType<typeof comparables>) => median(sales.slice(0, 5).map(each => each.psf!))

export function projectValuation(
  world: World,
  { projectId, bedrooms, bathrooms }: { projectId: string; bedrooms?: number | string; bathrooms?: number | string }
): ProjectValuationEstimate[] {
  const matches = (requested: number | string | undefined, own: number) =>
    requested === undefined || requested === '' || Number(requested) === own
  const units = world.projects.get(projectId)?.unitTypes ?? []
  return units
    .filter(each => matches(bedrooms, each.bedrooms) && matches(bathrooms, each.bathrooms))
    .flatMap(unit => {
      const found = comparables(world, projectId, unit.bedrooms)
      if (found.length === 0) return []
      const psf = psfOf(found)
      return [{ areaSqft: unit.area, minPsf: Math.round(psf * (1 - spread)), maxPsf: Math.round(psf * (1 + spread)) }]
    })
}

export function unitValuation(
  world: World,
  request: { projectId: string; property_area_sqft: number; bedrooms?: number | string }
): UnitValuationResponse {
  const found = comparables(world, request.projectId, request.bedrooms)
  if (found.length === 0) return {}
  const psf = psfOf(found)
  const price = psf * request.property_area_sqft
  const rounded = (value: number) => Math.round(value / 1000) * 1000
  return {
    valuation_info: {
      current_proxyprice: rounded(price),
      current_proxyprice_psf: Math.round(psf),
      current_proxyprice_range_lower_limit: rounded(price * (1 - spread)),
      current_proxyprice_range_upper_limit: rounded(price * (1 + spread)),
      current_proxyprice_confidence_score: Math.min(0.95, 0.5 + found.length / 40),
      total_comparables_transactions: found.length
    }
  }
}

/** Returns similar active listings in the same project or, if there are none, in the same district. */
export function similarListings(
  world: World,
  { projectId, listingType, bedrooms }: SimilarListingsRequest
): SimilarListingsResponse {
  const project = world.projects.get(projectId)
  const district = project && world.placeOfLevel(project.placeId, 'district')?.id
  const similar = world.listings.where(
    each =>
      each.status === 'ACT' &&
      each.type === listingType &&
      (!bedrooms || each.bedrooms === bedrooms) &&
      world.projects.get(each.projectId)?.group === project?.group
  )
  const inProject = similar.filter(each => String(each.projectId) === String(projectId))
  const inDistrict = similar.filter(each => world.placeOfLevel(each.placeId, 'district')?.id === district)
  const found = inProject.length > 0 ? inProject : inDistrict
  return {
    listings: found.slice(0, 10).map(each => toSimilar(world, each)),
    resolutionLevel: inProject.length > 0 ? 'project_id' : 'district',
    count: found.length
  }
}

function toSimilar(world: World, { id, projectId, price, floorArea, bedrooms, bathrooms, media }: Listing) {
  const project = world.projects.get(projectId)
  return {
    id,
    askingPrice: price,
    areaSqft: floorArea,
    bedrooms,
    bathrooms,
    address: project && `${project.streetNumber} ${project.street}`,
    projectName: project?.name.en,
    thumbnail: media[0]?.url
  }
}
