import type { Listing } from '../data/types'
import type { World } from '../data/World'
import { isRunning } from './products'

const day = 86_400_000

/** Advantage of each ad product in the ranking: a listing ranks as if it were this many days newer. */
const lifts: Record<string, number> = {
  'zephra-pro': 400,
  zephra: 200,
  'ranked-spotlight': 60,
  spotlight: 60,
  'boost-v2': 30
}

function weightOf(listing: Listing, now: Date, planned?: string): number {
  const running = listing.products.filter(product => isRunning(product, now)).map(({ code }) => code)
  const posted = planned === 'repost' ? now.getTime() : Date.parse(listing.lastPosted ?? listing.created)
  const lift = Math.max(0, ...[...running, planned ?? ''].map(code => lifts[code] ?? 0))
  return lift - (now.getTime() - posted) / day
}

/**
 * Returns an active listing's rank in search results, among those of the same type in the same place. `planned` is an
 * ad product, or "repost", that the agent is considering.
 */
export function rankOf(world: World, now: Date, listing: Listing, planned?: string) {
  if (listing.status !== 'ACT') return undefined
  const rivals = world.listings.where(
    ({ id, status, placeId, type }) =>
      id !== listing.id && status === 'ACT' && placeId === listing.placeId && type === listing.type
  )
  const weight = weightOf(listing, now, planned)
  const ahead = rivals.filter(rival => weightOf(rival, now) > weight)
  return { rank: ahead.length + 1, total: rivals.length + 1 }
}
