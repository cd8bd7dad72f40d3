import { createPerWorld } from '../createPerWorld'
import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { localDay } from '../insights/localDay'

interface PriceChange {
  /** Local date of the change. */
  date: string
  at: string
  oldPrice: number
  newPrice: number
}

const changes = createPerWorld(() => new Map<number, PriceChange[]>())

/** Returns a listing's price changes, oldest first. */
export const priceChangesOf = (world: World, { id }: Listing): PriceChange[] => changes(world).get(id) ?? []

/** Changes a listing's price. Use this for all changes by agents, so that they appear in the listing's chart. */
export function changePrice(world: World, now: Date, listing: Listing, price: number): void {
  const { price: oldPrice, status, country } = listing
  // Skip drafts, whose price nobody has seen, and prices on request, which are 0 here.
  if (price && price !== oldPrice && status !== 'DRAFT') {
    const change = { date: localDay(now, country), at: now.toISOString(), oldPrice, newPrice: price }
    changes(world).set(listing.id, [...priceChangesOf(world, listing), change])
  }
  listing.price = price
}
