import { useStore } from 'jotai'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { PreviewMode } from '../PreviewMode'
import { resetVideoPreviewStateAtom, videoPreviewModeAtom } from '../preview-state/videoPreviewAtoms'
import { useTrackCoverMedia } from './useTrackCoverMedia'

/** Returns the handlers for adding and editing a cover video. `onClose` closes the cover menu. */
export function useVideoPreview(onClose: () => void) {
  const store = useStore()
  const track = useTrackCoverMedia()
  const navigation = useAgentsNavigation()

  /** Opens the preview of the linked video that older profiles have instead of a cover. Sends no analytics event. */
  const handleEditPersonalVideoLink = () => {
    onClose()
    store.set(resetVideoPreviewStateAtom)
    store.set(videoPreviewModeAtom, PreviewMode.Existing)
    navigation.navigate(Screen.VideoPreview, { mode: PreviewMode.Existing })
  }
  return {
    handleEditPersonalVideoLink,
    handleEditVideo: () => {
      track('edit_background_video')
      handleEditPersonalVideoLink()
    },
    handleAddVideo: () => {
      onClose()
      track('add_background_video')
      navigation.navigate(Screen.AddBackgroundVideo)
    }
  }
}
