import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { atom } from 'jotai'
import { featureImageToItem, type SlideshowItem } from '../media/slideshowItems'
import { PreviewMode } from '../PreviewMode'

export const slideshowPreviewModeAtom = atom<PreviewMode>(PreviewMode.New)
/** Photos picked for a new slideshow. */
export const slideshowMediasAtom = atom<readonly CoverMedia[]>([])
/** The slides being edited, including stored ones that will be deleted. */
export const slideshowItemsAtom = atom<readonly SlideshowItem[]>([])
/** Index among the visible slides. */
export const selectedImageIndexAtom = atom(0)
/** Whether the service has already deleted the stored slideshow. The preview then closes. */
export const isSlideshowMarkedForDeletionAtom = atom(false)

export const visibleItemsAtom = atom(get => get(slideshowItemsAtom).filter(({ shouldDelete }) => !shouldDelete))

export const initSlideshowItemsAtom = atom(null, (_get, set, medias: readonly CoverMedia[]) =>
  set(slideshowItemsAtom, medias.map(featureImageToItem))
)

export const resetSlideshowPreviewStateAtom = atom(null, (_get, set) => {
  set(slideshowPreviewModeAtom, PreviewMode.New)
  set(slideshowMediasAtom, [])
  set(slideshowItemsAtom, [])
  set(selectedImageIndexAtom, 0)
  set(isSlideshowMarkedForDeletionAtom, false)
})
