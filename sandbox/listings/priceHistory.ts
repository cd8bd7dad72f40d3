import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { localDay } from '../insights/localDay'
import { perWorld } from '../perWorld'

interface PriceChange {
  /** The day in the listing's market. */
  date: string
  at: string
  oldPrice: number
  newPrice: number
}

const changes = perWorld(() => new Map<number, PriceChange[]>())

/** The oldest first. */
export const changesOf = (world: World, { id }: Listing): PriceChange[] => changes(world).get(id) ?? []

/** Whoever lets an agent change the price does it by this, so that the listing's graph shows it. */
export function changePrice(world: World, now: Date, listing: Listing, price: number): void {
  const { price: oldPrice, status, country } = listing
  // Nobody has seen the price of a draft, and one on request is 0 here.
  if (price && price !== oldPrice && status !== 'DRAFT') {
    const change = { date: localDay(now, country), at: now.toISOString(), oldPrice, newPrice: price }
    changes(world).set(listing.id, [...changesOf(world, listing), change])
  }
  listing.price = price
}
