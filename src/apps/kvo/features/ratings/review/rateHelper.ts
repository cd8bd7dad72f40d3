import type { FormatMessage } from '../../../base/contexts/useLocalize'

const bands = [
  [0.3, 1.2, 'agent_rating_review.rating.rate.2'],
  [1.3, 2.2, 'agent_rating_review.rating.rate.3'],
  [2.3, 3.2, 'agent_rating_review.rating.rate.4'],
  [3.3, 4.2, 'agent_rating_review.rating.rate.5'],
  [4.3, 5, 'agent_rating_review.rating.rate.6']
] as const

/** Returns the rating as a word, such as "Good". */
export function rateHelper(formatMessage: FormatMessage, rating?: number | null): string {
  const band = bands.find(([from, to]) => rating != null && rating >= from && rating <= to)
  return formatMessage({ id: band?.[2] ?? 'agent_rating_review.rating.rate.1' })
}
