import type { CroppedPicture } from '@platform/photos/CroppedPicture'
import { atom } from 'jotai'

type CropCompleteCallback = (picture: CroppedPicture) => void

const callbackAtom = atom<{ call: CropCompleteCallback | null }>({ call: null })

/** Receives the next cropped image. The crop screen removes this callback when it opens. */
export const cropCompleteCallbackAtom = atom(
  get => get(callbackAtom).call,
  (_get, set, call: CropCompleteCallback | null) => set(callbackAtom, { call })
)
