import type { MoveTexts } from '@vimble/drag/movesContext'
import type { Glyph } from '@vimble/icon/Glyph'
import type { ReactNode } from 'react'

/**
 * Shared types of the gallery's views. The views get translated texts, and know neither where media are stored nor what
 * their actions do.
 */

/** A photo, floor plan, video or virtual tour in the gallery. */
export interface GalleryMediaItem {
  id: number
  /** Image URLs: small and large. */
  V150?: string | null
  V550?: string | null
  /**
   * Clockwise rotation to apply when displaying the image, in degrees. Excludes any rotation that the image at the URL
   * already has.
   */
  turn?: number
  /** `file` is the URL of an uploaded video, and `thumb` the thumbnail of any video or tour. */
  file?: string | null
  thumb?: string | null
  /** Embed code of a video or a tour on another site. */
  embed_html?: string | null
  caption?: string | null
  isCover?: boolean | null
  /** "SUSP" if moderation has suspended the media item. */
  statusCode?: string | null
  /** Reason for the suspension, as shown to the agent. */
  suspReason?: string | null
}

/** An action for a media item, shown as a row of the menu or as a button in the viewer. */
export interface MediaMenuAction {
  /** Used in test IDs. */
  id?: string
  title: string
  icon?: Glyph
  disabled?: boolean
  /** Whether the action can't be undone. The agent then has to confirm the action. */
  isIrreversible?: boolean
  /** Highlights the action, for example "Set as cover" if the media item already is the cover. */
  isSelected?: boolean
  /** If this returns a promise, the viewer blocks its buttons until it settles. */
  onPress?: () => unknown
  renderRightContent?: () => ReactNode
}

/** A media item in its section's grid. */
export interface GalleryTile {
  medium: GalleryMediaItem
  /** Called when the image is pressed. */
  onClick: () => void
  /** The round button on the tile. Its label is for screen readers. */
  edit?: { label: string; onClick: () => void }
  /** Text of a badge, for example for media from the project's library. */
  label?: string
}

/** A button in the header of a section. */
export interface SectionCallToAction {
  label: string
  onClick: () => void
  isDisabled?: boolean
}

/** An option for adding media, in the modal that lists them. */
export interface UploadMediaCallToAction {
  text: string
  icon: Glyph
  onClick: () => void
  isDisabled?: boolean
  /** Shown below the button. */
  helperText?: string
}

export type UploadCardStatus = 'IDLE' | 'LOADING' | 'SUCCESS' | 'ERROR'

/**
 * State of a section's card for adding media. If some photos are suspended, the card has one line for those and one for
 * the active photos.
 */
export interface MediaUploadCardState {
  status: UploadCardStatus
  subHeading: string | { added: string; suspended: string }
}

export type UploadTileId = 'video' | 'photo' | 'floorplan' | 'virtualTour'

/** One of the cards at the top of the gallery. */
export interface UploadTile extends MediaUploadCardState {
  id: UploadTileId
  heading: string
  onClick: () => void
  /** True if the section is full. */
  isDisabled?: boolean
}

export interface GallerySectionGridProps {
  /** Used in the tiles' test IDs. */
  id: string
  tiles: readonly GalleryTile[]
  /** Shows two columns instead of one. */
  showColumns?: boolean
  /** Number of placeholders after the tiles. */
  uploadingItems?: number
  /** `cover` and `suspended` are badges. `open` is the accessibility label of media without a caption. */
  texts: { cover: string; suspended: string; open: string }
  /**
   * Makes the tiles draggable, except during uploads. A dragged tile swaps places with the one that it is dropped on.
   * `media` is in the new order.
   */
  onReorder?: (from: number, to: number, media: GalleryMediaItem[]) => void
  moveTexts: MoveTexts
}

/** The full-screen viewer. The section controls the media, the selected index and the actions. */
export interface EditMediaGalleryProps {
  shouldShow: boolean
  onClose: () => void
  heading: string
  mediaItems: readonly GalleryMediaItem[]
  selectedMediaIndex: number
  onMediaItemsClick: (index: number) => void
  /** Actions for the visible media item. */
  callToActions: readonly MediaMenuAction[]
  updateCaptionCta?: { text: string; onClick: () => void; isDisabled?: boolean }
  confirmCTA: { text: string; onClick: () => void }
  addMedia?: () => void
  pickedProjectMediaItems?: readonly GalleryMediaItem[]
  texts: {
    cover: string
    /** Title of the message on a suspended media item. The reason follows. */
    suspended: string
    /** Accessibility label of the tile that adds media. */
    add?: string
  }
  id: string
  /** Shown over the media, for example the alerts of actions. */
  children?: ReactNode
}
