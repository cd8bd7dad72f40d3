import { atom } from 'jotai'
import { getAiVideoIntentActionAtom } from './operations/aiVideoAtoms'
import { refreshMediaActionAtom } from './operations/mediaAtoms'
import { isUploadingAtom } from './uploads/uploadBatches'

/** Moderation may have decided since the agent was here last, and photos may have come that nobody waited for. */
export const openGalleryAtom = atom(null, (get, set) => {
  // It would wait for the uploads, and other changes for it.
  if (!get(isUploadingAtom)) set(refreshMediaActionAtom, undefined)
  set(getAiVideoIntentActionAtom, undefined)
})
