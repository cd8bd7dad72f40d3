import type { Listing } from '../data/types'

const restHours = 24

/** The moment from which a listing may be reposted again, while it may not. */
export function nextRepost({ status, lastPosted }: Listing, now: Date): Date | undefined {
  const next = Date.parse(lastPosted ?? '') + restHours * 3600_000
  return status === 'ACT' && next > now.getTime() ? new Date(next) : undefined
}
