import type { Listing } from '../data/types'

const hoursBetweenReposts = 24

/** Returns when a listing can be reposted again. Undefined if there is no need to wait. */
export function nextRepost({ status, lastPosted }: Listing, now: Date): Date | undefined {
  const next = Date.parse(lastPosted ?? '') + hoursBetweenReposts * 3600_000
  return status === 'ACT' && next > now.getTime() ? new Date(next) : undefined
}
