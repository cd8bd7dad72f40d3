import { PerformanceStatusCodes, PerformanceSuggestion } from '@kvo/base/constants/performance'
import type { Listing } from '../data/types'
import { runningProduct } from '../listings/products'
import { nextRepost } from '../listings/repost'

/** Returns a listing's performance status. `share` is the ratio of its views to the usual number. */
export function performanceStatusOf(share: number): string {
  if (share < 0.7) return PerformanceStatusCodes.BelowAverage
  if (share < 1.2) return PerformanceStatusCodes.Average
  return share < 1.6 ? PerformanceStatusCodes.NearLeader : PerformanceStatusCodes.Leader
}

/** Returns the suggestions for improving a listing, most effective first. */
export function suggestionsFor(listing: Listing, now: Date): string[] {
  const { Boost, EditCover, IncScr, RankedSpotlight, Repost, Blank } = PerformanceSuggestion
  const isRunning = (...codes: string[]) => codes.some(code => runningProduct(listing, code, now))
  const hasBetterProduct = isRunning('zephra', 'zephra-pro')
  const found = [
    listing.media.length < 2 && EditCover,
    listing.qualityScore < 60 && IncScr,
    !hasBetterProduct && !isRunning('boost-v2') && Boost,
    !hasBetterProduct && !isRunning('ranked-spotlight') && RankedSpotlight,
    !nextRepost(listing, now) && Repost
  ].filter(action => action !== false)
  return found.length > 0 ? found : [Blank]
}
