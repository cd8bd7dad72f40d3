import { useStore } from 'jotai'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { PreviewMode } from '../PreviewMode'
import { resetSlideshowPreviewStateAtom, slideshowPreviewModeAtom } from '../preview-state/slideshowPreviewAtoms'
import { useTrackCoverMedia } from './useTrackCoverMedia'

/** Returns the handler that opens the stored slideshow for editing. `onClose` closes the cover menu. */
export function useEditSlideshow(onClose: () => void) {
  const store = useStore()
  const track = useTrackCoverMedia()
  const navigation = useAgentsNavigation()

  const handleEditSlideshow = () => {
    onClose()
    track('edit_slideshow')
    store.set(resetSlideshowPreviewStateAtom)
    store.set(slideshowPreviewModeAtom, PreviewMode.Existing)
    navigation.navigate(Screen.SlideshowPreview, { mode: PreviewMode.Existing })
  }
  return { handleEditSlideshow }
}
