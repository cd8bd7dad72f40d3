import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { Listing } from '../../stores/listings/Listing'

export interface PieceProps {
  listing: Listing
}

const unseen = { isUnseen: true }

// Lazy-loaded parts of a listing's card, without placeholders.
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

/** Bottom sheet for a listing's availability, which both the card and its menu can open. */
export const AvailabilitySheet = lazyComponent(
  async () => (await import('./availability/ListingAvailabilityPromptAction')).ListingAvailabilityPromptAction
)
