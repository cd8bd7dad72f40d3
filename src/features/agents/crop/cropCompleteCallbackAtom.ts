import type { CroppedPicture } from '@platform/CroppedPicture'
import { atom } from 'jotai'

type CropCompleteCallback = (picture: CroppedPicture) => void

const callbackAtom = atom<{ call: CropCompleteCallback | null }>({ call: null })

/** What follows the next crop. The crop screen takes it out when it opens. */
export const cropCompleteCallbackAtom = atom(
  get => get(callbackAtom).call,
  (_get, set, call: CropCompleteCallback | null) => set(callbackAtom, { call })
)
