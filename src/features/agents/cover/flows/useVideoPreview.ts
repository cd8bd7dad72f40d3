import { useStore } from 'jotai'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { PreviewMode } from '../PreviewMode'
import { resetVideoPreviewStateAtom, videoPreviewModeAtom } from '../preview-state/videoPreviewAtoms'
import { useTrackCoverMedia } from './useTrackCoverMedia'

/** The ways to a cover of one film. `onClose` closes the menu. */
export function useVideoPreview(onClose: () => void) {
  const store = useStore()
  const track = useTrackCoverMedia()
  const navigation = useAgentsNavigation()

  /** The video link that older profiles have in place of a cover is not reported. */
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
