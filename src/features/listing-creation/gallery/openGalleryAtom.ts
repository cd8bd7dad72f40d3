import { atom } from 'jotai'
import { getAiVideoIntentActionAtom } from './operations/aiVideoAtoms'
import { refreshMediaActionAtom } from './operations/mediaAtoms'
import { isUploadingAtom } from './uploads/uploadBatches'

/** Updates the gallery, because moderation or uploads from an earlier visit may have changed the media. */
export const openGalleryAtom = atom(null, (get, set) => {
  // Don't refresh during uploads: the refresh would wait for them, and block other changes meanwhile.
  if (!get(isUploadingAtom)) set(refreshMediaActionAtom, undefined)
  set(getAiVideoIntentActionAtom, undefined)
})
