import { late } from '@vimble/foundation/late'
import type { ComponentType } from 'react'
import type { AppStore } from '../../stores/AppStore'
import type { Listing, ListingId } from '../../stores/listings/Listing'
import type { SheetProps } from './list/ListingSheets'
import { selectMultiple } from './selection/selection'

const unseen = { isUnseen: true }
const CardPrompt = late(async () => (await import('./availability/CardPrompt')).CardPrompt, undefined, unseen)
const AvailabilitySheet = late(
  async () => (await import('./availability/ListingAvailabilityPromptAction')).ListingAvailabilityPromptAction,
  undefined,
  unseen
)
const CardVLBadge = late(async () => (await import('./verification/VLBadge')).CardVLBadge, undefined, unseen)
const AiVideoBtn = late(async () => (await import('./ai-video/AiVideoBtn')).AiVideoBtn, undefined, unseen)

export interface PlaceProps {
  listing: Listing
  /** The card's place in the list, counted from 0. */
  position: number
}

type Piece = ComponentType<PlaceProps>

const RankPrompt = late(async () => (await import('./rank/RankPrompt')).RankPrompt, undefined, { isUnseen: true })

/** What other rooms put on a listing's card. Where a place is empty, the card has no gap. */
export const cardPlaces: {
  /** Above all else: what is asked about the listing. */
  prompt?: Piece
  /** Beside the facts below the title. */
  verification?: Piece
  /** Below the tags. */
  rank?: Piece
  /** Among the buttons. */
  aiVideo?: Piece
} = { aiVideo: AiVideoBtn, verification: CardVLBadge, prompt: CardPrompt, rank: RankPrompt }

/** Sheets that menus and tiles open; without one, what leads there is left out. */
export const sheetPlaces: {
  availability?: ComponentType<SheetProps & { listingId: ListingId; triggerLocation: string }>
} = { availability: AvailabilitySheet }

/** What menus start on the list itself. */
export const listPlaces: {
  /** Begins to select several listings, with this one. */
  selectMultiple?: (store: AppStore, listing: Listing) => void
} = { selectMultiple }
