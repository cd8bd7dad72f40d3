import { priceOf } from '../data/makeListings'
import type { Listing } from '../data/types'
import { countryTables, type World } from '../data/World'
import { formatMoney } from './texts'

/** Returns why a price is rejected, if it is. The minimum is half of what the home is worth. */
export function priceError(world: World, listing: Listing, price: unknown): string | undefined {
  const project = world.projects.get(listing.projectId)!
  const floor = listing.floor ?? project.floors / 2
  const worth = priceOf(project, listing.floorArea, listing.type, floor, countryTables[listing.country])
  const lowest = Math.max(1, Math.ceil(worth / 200) * 100)
  return typeof price === 'number' && price >= lowest
    ? undefined
    : `Price must be at least ${formatMoney(lowest, listing.country)}`
}
