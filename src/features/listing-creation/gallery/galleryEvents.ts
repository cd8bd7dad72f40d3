import { atom } from 'jotai'
import type { MediaSection } from '../draft/media/MediaSection'
import type { AiVideoCtaLocationEnum } from '../draft/media/mediaConstants'

/** What the agent has done in the gallery since the flow was opened. */
interface GalleryEvents {
  /** The photos that were named for the agent, by their ids. */
  autoTaggedMedia: readonly number[]
  manualTagCount: number
  autoTagModifiedCount: number
  appealedMedia: readonly number[]
  rotatedMedia: readonly number[]
  deletedImagesCount: number
  hasAiVideoGenerationIntent: boolean
  aiVideoCTALocation?: AiVideoCtaLocationEnum
  /** The agent was told that a video needs more photos. */
  needMoreImages: boolean
  /** Where an upload has failed. */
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

/** Takes the members that have changed, or a function that gives them. */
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

/** A caption is the agent's own, or a change of one that was made for them. */
export const recordCaptionAtom = atom(null, (_get, set, mediaId: number) =>
  set(galleryEventsAtom, ({ autoTaggedMedia, autoTagModifiedCount, manualTagCount }) =>
    autoTaggedMedia.includes(mediaId)
      ? { autoTagModifiedCount: autoTagModifiedCount + 1 }
      : { manualTagCount: manualTagCount + 1 }
  )
)
