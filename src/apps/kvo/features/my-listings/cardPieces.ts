import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { Listing } from '../../stores/listings/Listing'

export interface PieceProps {
  listing: Listing
}

const unseen = { isUnseen: true }

// Parts of a listing's card that load later. No space is reserved for them.
export const CardPrompt = lazyComponent(
  async () => (await import('./availability/CardPrompt')).CardPrompt,
  undefined,
  unseen
)
export const VLBadge = lazyComponent(async () => (await import('./verification/VLBadge')).VLBadge, undefined, unseen)
export const RankPrompt = lazyComponent(async () => (await import('./rank/RankPrompt')).RankPrompt, undefined, unseen)
export const AiVideoBtn = lazyComponent(
  async () => (await import('./ai-video/AiVideoBtn')).AiVideoBtn,
  undefined,
  unseen
)

/** Opened by the card and by its menu. */
export const AvailabilitySheet = lazyComponent(
  async () => (await import('./availability/ListingAvailabilityPromptAction')).ListingAvailabilityPromptAction
)
