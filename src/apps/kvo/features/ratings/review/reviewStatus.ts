import type { TextId } from '../../../base/texts/Texts'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Colors } from '../../../kit/theme'
import type { Review } from '../../../stores/ratings/Review'

export interface StatusEntry {
  key: string
  time: number
  icon: GlyphName
  color: string
  text: TextId
}

const { Display, NotDisplay } = IconDorvelle.icons
const shown = { icon: Display, color: Colors.green }
const hidden = { icon: NotDisplay, color: Colors.orange }

/** Returns the history of a review, latest first. */
export function statusEntries(review: Review): StatusEntry[] {
  const { approvedTime, rejectedTime, challengedTime, challengeApprovedTime, challengeRejectedTime } = review
  // If the review was hidden before the appeal, the agent has appealed to have it shown.
  const isAppealToShow = !!rejectedTime && !!challengedTime && rejectedTime < challengedTime
  const granted = { ...hidden, text: 'agent_rating_review.appeal.status.4' } as const
  const denied = { ...shown, text: 'agent_rating_review.appeal.status.5' } as const
  const entries: (Omit<StatusEntry, 'time'> & { time?: number | null })[] = [
    { key: 'ApprovedTime', time: approvedTime, ...shown, text: 'agent_rating_review.appeal.status.1' },
    { key: 'RejectedTime', time: rejectedTime, ...hidden, text: 'agent_rating_review.appeal.status.2' },
    {
      key: 'ChallengedTime',
      time: challengedTime,
      ...(isAppealToShow ? shown : hidden),
      text: 'agent_rating_review.appeal.status.3'
    },
    { key: 'ChallengeApprovedTime', time: challengeApprovedTime, ...(isAppealToShow ? denied : granted) },
    { key: 'ChallengeRejectedTime', time: challengeRejectedTime, ...(isAppealToShow ? granted : denied) }
  ]
  return entries.filter((entry): entry is StatusEntry => !!entry.time).sort((a, b) => b.time - a.time)
}

export const isHidden = (review: Review) => statusEntries(review)[0]?.icon === NotDisplay
