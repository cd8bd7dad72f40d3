import type { Listing } from '../data/types'

/** Returns the total points for the quality criteria that the listing meets (see `quality-score-criteria`). */
export function qualityScoreOf(listing: Listing): number {
  const { bathrooms, bedrooms, description, floorArea, furnishing, landArea, media, placeId, price } = listing
  const has = (...kinds: Listing['media'][number]['kind'][]) => media.filter(({ kind }) => kinds.includes(kind)).length
  const points: [number, unknown][] = [
    [20, has('photo') >= 3],
    [1, has('photo')],
    [5, has('video', 'virtualTour')],
    [5, has('floorPlan')],
    [5, description.en || description.th],
    [5, furnishing],
    [16, placeId],
    [36, price],
    [5, bedrooms],
    [3, bathrooms],
    [8, floorArea || landArea]
  ]
  return Math.min(
    100,
    points.reduce((sum, [score, isMet]) => sum + (isMet ? score : 0), 0)
  )
}

/**
 * Updates the score after a change. `before` is the earlier result of `qualityScoreOf`. Only adds the difference,
 * because the scores of sample listings don't match their content.
 */
export function updateQualityScore(listing: Listing, before: number): void {
  const score = listing.qualityScore + qualityScoreOf(listing) - before
  listing.qualityScore = Math.max(0, Math.min(100, score))
}
