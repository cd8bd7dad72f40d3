import { atom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { galleryEventsAtom } from '../galleryEvents'
import { autoTagMediaActionAtom, checkMediaStatusActionAtom } from '../operations/mediaAtoms'
import { setCardNoteAtom } from './cardNotes'
import type { MediaItem } from './uploadBatches'

export interface UploadWorkflowState {
  step: 'idle' | 'autotagging'
  /** The photos that are being captioned. */
  uploadedMediaItems: readonly MediaItem[]
}

const idle: UploadWorkflowState = { step: 'idle', uploadedMediaItems: [] }

export const uploadWorkflowStateAtom = atom(idle)

const runsAtom = atom(() => ({ last: Promise.resolve() }))

const runAtom = atom(null, async (_get, set, uploadedMediaItems: readonly MediaItem[]) => {
  set(uploadWorkflowStateAtom, { step: 'autotagging', uploadedMediaItems })
  const outcome = await set(autoTagMediaActionAtom, uploadedMediaItems)
  const mediaIds = uploadedMediaItems.map(({ id }) => id)
  await set(checkMediaStatusActionAtom, { mediaIds, mediaSection: MediaSection.Photo })
  if (outcome.status === 'success') {
    const captioned = outcome.data.taggedMedia.map(({ id }) => id)
    set(galleryEventsAtom, ({ autoTaggedMedia }) => ({ autoTaggedMedia: [...autoTaggedMedia, ...captioned] }))
    set(setCardNoteAtom, MediaSection.Photo, { added: mediaIds.length, captioned: captioned.length })
  }
  set(uploadWorkflowStateAtom, idle)
})

/** Captions new photos automatically, and loads their moderation status. Batches run one after the other. */
export const tagPhotosAtom = atom(null, (get, set, photos: readonly MediaItem[]) => {
  const runs = get(runsAtom)
  runs.last = runs.last.then(() => set(runAtom, photos))
  return runs.last
})
