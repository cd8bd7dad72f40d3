import type { MoveTexts } from '@vimble/drag/movesContext'
import type { Glyph } from '@vimble/icon/Glyph'
import type { ReactNode } from 'react'

/**
 * What the gallery's views share. They are given finished texts, and know neither where a medium is kept nor what
 * becomes of a press.
 */

/** A medium of any section. */
export interface GalleryMedium {
  id: number
  /** Addresses of a picture: small and large. */
  V150?: string | null
  V550?: string | null
  /** How far the picture is still to be turned, in degrees; its addresses may show it turned already. */
  turn?: number
  /** Address of an uploaded film, and of the still that stands for any film or tour. */
  file?: string | null
  thumb?: string | null
  /** The markup of a film or a tour on another site. */
  embed_html?: string | null
  caption?: string | null
  isCover?: boolean | null
  /** "SUSP" once moderation has suspended it. */
  statusCode?: string | null
  /** Why it was suspended, for the agent. */
  suspReason?: string | null
}

/** One thing that can be done with a medium: a row of the menu, or a button of the viewer. */
export interface MediaMenuAction {
  /** Names it in test ids. */
  id?: string
  title: string
  icon?: Glyph
  disabled?: boolean
  /** It can't be undone, so the agent is asked first. */
  isFinal?: boolean
  /** In the viewer, this choice is the present one. */
  isSelected?: boolean
  /** The viewer blocks its buttons until a promise has ended. */
  onPress?: () => unknown
  renderRightContent?: () => ReactNode
}

/** A medium in the grid of its section. */
export interface GalleryTile {
  medium: GalleryMedium
  /** A press on the picture. */
  onClick: () => void
  /** The round button on the tile; it names itself to screen readers. */
  edit?: { label: string; onClick: () => void }
  /** A badge, as for what comes from the library of the project. */
  label?: string
}

/** A button in the head of a section. */
export interface SectionCallToAction {
  label: string
  onClick: () => void
  isDisabled?: boolean
}

/** One way to add media, in the modal that lists them. */
export interface UploadMediaCallToAction {
  text: string
  icon: Glyph
  onClick: () => void
  isDisabled?: boolean
  /** Stands below the button. */
  helperText?: string
}

export type UploadCardStatus = 'IDLE' | 'LOADING' | 'SUCCESS' | 'ERROR'

/** What the card of a section says. With photos added and others suspended, it has a line for each. */
export interface MediaUploadCardState {
  status: UploadCardStatus
  subHeading: string | { added: string; suspended: string }
}

export type UploadTileId = 'video' | 'photo' | 'floorplan' | 'virtualTour'

/** One of the four cards at the top, in the order in which they are given. */
export interface UploadTile extends MediaUploadCardState {
  id: UploadTileId
  heading: string
  onClick: () => void
  /** There is no room for more. */
  isDisabled?: boolean
}

/** The media of one section, below its head. */
export interface GallerySectionGridProps {
  /** Names its tiles in test ids. */
  id: string
  tiles: readonly GalleryTile[]
  /** Two columns instead of one. */
  showColumns?: boolean
  /** How many placeholders follow the tiles. */
  uploadingItems?: number
  /** The badge of the cover, and of what is suspended; and what screen readers call a picture without a caption. */
  texts: { cover: string; suspended: string; open: string }
  /** With this, tiles can be dragged, but not while something is uploaded. The media are in their new order. */
  onReorder?: (from: number, to: number, media: GalleryMedium[]) => void
  /** Those between the two places move up. Otherwise two media change places, as a cover always does. */
  movesUp?: boolean
  moveTexts: MoveTexts
}

/** The viewer that fills the screen. The section owns the list, the index and what can be done. */
export interface EditMediaGalleryProps {
  shouldShow: boolean
  onClose: () => void
  heading: string
  mediaItems: readonly GalleryMedium[]
  selectedMediaIndex: number
  onMediaItemsClick: (index: number) => void
  /** For the medium in view. */
  callToActions: readonly MediaMenuAction[]
  updateCaptionCta?: { text: string; onClick: () => void; isDisabled?: boolean }
  confirmCTA: { text: string; onClick: () => void }
  addMedia?: () => void
  pickedProjectMediaItems?: readonly GalleryMedium[]
  texts: {
    cover: string
    /** The title of the notice on a suspended medium; its reason follows. */
    suspended: string
    /** What screen readers call the tile that adds. */
    add?: string
  }
  id: string
  /** Floats over the media, as the notices do that the actions raise. */
  children?: ReactNode
}
