import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import { type Atom, atom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { createAtomFamily } from '../../flow/createAtomFamily'

export type MediaItem = ImageItem & VideoItem

/** The uploads of a section, from the first added file until all uploads have ended. */
export interface UploadBatchState {
  mediaSection: MediaSection
  totalFiles: number
  /** Uploaded media, in the order in which their uploads finished. */
  uploadedFiles: readonly MediaItem[]
  failedCount: number
  /** Number of failed files that the service may have accepted, because their responses were lost. */
  lostCount: number
  /** The highest `sortOrder` that was given to one of the files. */
  lastSortOrder: number
}

export const uploadBatchStateAtom = atom<{ readonly [S in MediaSection]?: UploadBatchState }>({})

const underWay = ({ totalFiles, uploadedFiles, failedCount }: UploadBatchState) =>
  totalFiles - uploadedFiles.length - failedCount

/** Number of running uploads, by section. */
export const uploadingItemsFamily = createAtomFamily(section =>
  atom(get => {
    const batch = get(uploadBatchStateAtom)[section as MediaSection]
    return batch ? underWay(batch) : 0
  })
) as (section: MediaSection) => Atom<number>

export const isUploadingAtom = atom(get =>
  Object.values(MediaSection).some(section => get(uploadingItemsFamily(section)) > 0)
)
