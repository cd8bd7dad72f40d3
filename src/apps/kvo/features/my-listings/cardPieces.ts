import { late } from '@vimble/foundation/late'
import type { Listing } from '../../stores/listings/Listing'

export interface PieceProps {
  listing: Listing
}

const unseen = { isUnseen: true }

// Parts of a listing's card that load later. No space is reserved for them.
export const CardPrompt = late(async () => (await import('./availability/CardPrompt')).CardPrompt, undefined, unseen)
export const VLBadge = late(async () => (await import('./verification/VLBadge')).VLBadge, undefined, unseen)
export const RankPrompt = late(async () => (await import('./rank/RankPrompt')).RankPrompt, undefined, unseen)
export const AiVideoBtn = late(async () => (await import('./ai-video/AiVideoBtn')).AiVideoBtn, undefined, unseen)

/** Opened by the card and by its menu. */
export const AvailabilitySheet = late(
  async () => (await import('./availability/ListingAvailabilityPromptAction')).ListingAvailabilityPromptAction
)
