import { useIsFocused } from '@react-navigation/native'
import { useAtom, useAtomValue, useStore } from 'jotai'
import { useState } from 'react'
import { View } from 'react-native'
import { Screen } from '../../navigation/Screen'
import { useScreenParams } from '../../navigation/useAgentsNavigation'
import { agentIdAtom } from '../../state/hostAtoms'
import { carouselMediaAtom } from '../../state/profileAtoms'
import { regionBaseUrlAtom } from '../../state/regionBaseUrlAtom'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { useVideoPreview } from '../flows/useVideoPreview'
import { PreviewMode } from '../PreviewMode'
import { isVideoMarkedForDeletionAtom, recentlyUploadedVideoAtom } from '../preview-state/videoPreviewAtoms'
import { getJavaScriptToInject } from '../video/playerScript'
import { VideoCover } from '../video/VideoCover'
import { videoLinkAtom } from '../video/videoLinkAtoms'
import { buildVideoParams } from './coverForms'
import { DeleteCoverButton } from './DeleteCoverButton'
import { MediaPreviewWrapper } from './MediaPreviewWrapper'
import { PreviewFrame } from './PreviewFrame'
import { previewStyles } from './previewStyles'
import { useUploadMedia } from './useUploadMedia'

const noop = () => undefined

/** Preview of a cover video, newly selected or stored. */
export function VideoPreviewScreen() {
  const t = useAgentsTranslation()
  const store = useStore()
  const isStored = useScreenParams(Screen.VideoPreview).mode === PreviewMode.Existing
  const agentId = useAtomValue(agentIdAtom)
  const referer = useAtomValue(regionBaseUrlAtom)
  const [isDeleted, setDeleted] = useAtom(isVideoMarkedForDeletionAtom)
  const [isSaved, setSaved] = useState(false)
  // Hide the video while another screen is on top. Otherwise, it would go on playing in the background.
  const isFocused = useIsFocused()
  const [jsToInject] = useState(getJavaScriptToInject)

  // Remember the cover from when the screen opened: during the save, the profile has both the old and the new video.
  const [stored] = useState(() => (isStored ? store.get(carouselMediaAtom)?.[0] : undefined))
  const [selected] = useState(() => (isStored ? null : store.get(recentlyUploadedVideoAtom)))
  const video = stored ?? selected

  const { handleAddVideo } = useVideoPreview(noop)
  const { triggerUpload } = useUploadMedia(() => {
    // Clear the link for the next video.
    store.set(videoLinkAtom, '')
    setSaved(true)
  })
  return (
    <MediaPreviewWrapper
      title={t('cover_video')}
      saveButtonTitle={isStored ? t('cover_new_video') : undefined}
      onSave={isStored ? handleAddVideo : () => selected && triggerUpload(buildVideoParams(selected, agentId))}
      isNewCover={!isStored}
      isSaveDisabled={!isStored && !selected}
      isDone={isSaved || isDeleted}
      contentStyle={previewStyles.content}
    >
      <PreviewFrame testID="preview-film">
        {video && isFocused && (
          <VideoCover media={video} autoPlay referer={referer} jsToInject={jsToInject} style={{ flex: 1 }} />
        )}
      </PreviewFrame>
      {/* The video link that older profiles have instead of a cover can't be deleted. */}
      {stored && stored.mediaId > 0 && (
        <View style={previewStyles.actions}>
          <DeleteCoverButton label="photo_delete" onDeleted={() => setDeleted(true)} />
        </View>
      )}
    </MediaPreviewWrapper>
  )
}
