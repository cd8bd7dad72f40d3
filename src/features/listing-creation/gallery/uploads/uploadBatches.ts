import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import { type Atom, atom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { atomOfEach } from '../../flow/atomOfEach'

export type MediaItem = ImageItem & VideoItem

/** What goes up for one section, from the first file that the agent adds until nothing is under way. */
export interface UploadBatchState {
  mediaSection: MediaSection
  totalFiles: number
  /** In the order in which they arrived. */
  uploadedFiles: readonly MediaItem[]
  failedCount: number
  /** Of so many that failed nobody knows whether the service has taken them. */
  lostCount: number
  /** The last place that one of its files will take. */
  lastSortOrder: number
}

export const uploadBatchStateAtom = atom<{ readonly [S in MediaSection]?: UploadBatchState }>({})

const underWay = ({ totalFiles, uploadedFiles, failedCount }: UploadBatchState) =>
  totalFiles - uploadedFiles.length - failedCount

/** How many files of a section are under way. */
export const uploadingItemsFamily = atomOfEach(section =>
  atom(get => {
    const batch = get(uploadBatchStateAtom)[section as MediaSection]
    return batch ? underWay(batch) : 0
  })
) as (section: MediaSection) => Atom<number>

export const isUploadingAtom = atom(get =>
  Object.values(MediaSection).some(section => get(uploadingItemsFamily(section)) > 0)
)
