import { atom } from 'jotai'
import { PreviewMode } from '../PreviewMode'

export const imagePreviewModeAtom = atom<PreviewMode>(PreviewMode.New)
/** Whether the service has already deleted the stored photo. The preview then closes. */
export const isImageMarkedForDeletionAtom = atom(false)
/** Local URI of the cropped photo. */
export const croppedUrlAtom = atom<string | null>(null)
/** Local URI of the photo before cropping. */
export const uploadedImageUriAtom = atom<string | null>(null)

export const resetImagePreviewStateAtom = atom(null, (_get, set) => {
  set(imagePreviewModeAtom, PreviewMode.New)
  set(isImageMarkedForDeletionAtom, false)
  set(croppedUrlAtom, null)
  set(uploadedImageUriAtom, null)
})
