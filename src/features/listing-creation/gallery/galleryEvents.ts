import { atom } from 'jotai'
import type { MediaSection } from '../draft/media/MediaSection'
import type { AiVideoCtaLocationEnum } from '../draft/media/mediaConstants'

/** Actions of the agent in the gallery during this visit, for analytics. */
interface GalleryEvents {
  /** IDs of the photos that were captioned automatically. */
  autoTaggedMedia: readonly number[]
  manualTagCount: number
  autoTagModifiedCount: number
  appealedMedia: readonly number[]
  rotatedMedia: readonly number[]
  deletedImagesCount: number
  hasAiVideoGenerationIntent: boolean
  aiVideoCTALocation?: AiVideoCtaLocationEnum
  /** Whether the agent was told that an AI video needs more photos. */
  needMoreImages: boolean
  /** Sections in which an upload has failed for any reason, not only because a file was too large. */
  maxSizeHitSections: readonly MediaSection[]
}

const recordAtom = atom<GalleryEvents>({
  autoTaggedMedia: [],
  manualTagCount: 0,
  autoTagModifiedCount: 0,
  appealedMedia: [],
  rotatedMedia: [],
  deletedImagesCount: 0,
  hasAiVideoGenerationIntent: false,
  needMoreImages: false,
  maxSizeHitSections: []
})

/** Updates the analytics data. Takes the changed properties, or a function that returns them. */
export const galleryEventsAtom = atom(
  get => get(recordAtom),
  (_get, set, change: Partial<GalleryEvents> | ((events: GalleryEvents) => Partial<GalleryEvents>)) =>
    set(recordAtom, events => ({ ...events, ...(typeof change === 'function' ? change(events) : change) }))
)

const withOne = <T>(list: readonly T[], item: T) => (list.includes(item) ? list : [...list, item])

export const recordAppealAtom = atom(null, (_get, set, mediaId: number) =>
  set(galleryEventsAtom, ({ appealedMedia }) => ({ appealedMedia: withOne(appealedMedia, mediaId) }))
)

export const recordRotationAtom = atom(null, (_get, set, mediaId: number) =>
  set(galleryEventsAtom, ({ rotatedMedia }) => ({ rotatedMedia: withOne(rotatedMedia, mediaId) }))
)

export const recordDeletionAtom = atom(null, (_get, set) =>
  set(galleryEventsAtom, ({ deletedImagesCount }) => ({ deletedImagesCount: deletedImagesCount + 1 }))
)

export const recordFailedUploadAtom = atom(null, (_get, set, section: MediaSection) =>
  set(galleryEventsAtom, ({ maxSizeHitSections }) => ({ maxSizeHitSections: withOne(maxSizeHitSections, section) }))
)

/** Counts captions that the agent has written, and automatic captions that the agent has changed, for analytics. */
export const recordCaptionAtom = atom(null, (_get, set, mediaId: number) =>
  set(galleryEventsAtom, ({ autoTaggedMedia, autoTagModifiedCount, manualTagCount }) =>
    autoTaggedMedia.includes(mediaId)
      ? { autoTagModifiedCount: autoTagModifiedCount + 1 }
      : { manualTagCount: manualTagCount + 1 }
  )
)
