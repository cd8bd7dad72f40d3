import { atom } from 'jotai'
import { PreviewMode } from '../PreviewMode'

export const imagePreviewModeAtom = atom<PreviewMode>(PreviewMode.New)
/** The stored photo has been deleted. */
export const isImageMarkedForDeletionAtom = atom(false)
/** The address of the cropped photo on the phone. */
export const croppedUrlAtom = atom<string | null>(null)
/** The address of the photo as it was picked. */
export const uploadedImageUriAtom = atom<string | null>(null)

export const resetImagePreviewStateAtom = atom(null, (_get, set) => {
  set(imagePreviewModeAtom, PreviewMode.New)
  set(isImageMarkedForDeletionAtom, false)
  set(croppedUrlAtom, null)
  set(uploadedImageUriAtom, null)
})
