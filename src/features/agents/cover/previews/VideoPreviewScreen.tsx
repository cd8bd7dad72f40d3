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
import { buildFilmParams } from './coverForms'
import { DeleteCoverButton } from './DeleteCoverButton'
import { MediaPreviewWrapper } from './MediaPreviewWrapper'
import { PreviewFrame } from './PreviewFrame'
import { previewStyles } from './previewStyles'
import { useUploadMedia } from './useUploadMedia'

const stay = () => undefined

/** The cover's film: one that was just chosen, or the stored one. */
export function VideoPreviewScreen() {
  const t = useAgentsTranslation()
  const store = useStore()
  const isStored = useScreenParams(Screen.VideoPreview).mode === PreviewMode.Existing
  const agentId = useAtomValue(agentIdAtom)
  const referer = useAtomValue(regionBaseUrlAtom)
  const [isDeleted, setDeleted] = useAtom(isVideoMarkedForDeletionAtom)
  const [isSaved, setSaved] = useState(false)
  // A film would be heard under the next screen.
  const isFocused = useIsFocused()
  const [jsToInject] = useState(getJavaScriptToInject)

  // While it is saved, the profile has the old film and the new one.
  const [stored] = useState(() => (isStored ? store.get(carouselMediaAtom)?.[0] : undefined))
  const [chosen] = useState(() => (isStored ? null : store.get(recentlyUploadedVideoAtom)))
  const film = stored ?? chosen

  const { handleAddVideo } = useVideoPreview(stay)
  const { triggerUpload } = useUploadMedia(() => {
    // The next film has another link.
    store.set(videoLinkAtom, '')
    setSaved(true)
  })
  return (
    <MediaPreviewWrapper
      title={t('cover_video')}
      saveButtonTitle={isStored ? t('cover_new_video') : undefined}
      onSave={isStored ? handleAddVideo : () => chosen && triggerUpload(buildFilmParams(chosen, agentId))}
      isNewCover={!isStored}
      isSaveDisabled={!isStored && !chosen}
      isDone={isSaved || isDeleted}
      contentStyle={previewStyles.content}
    >
      <PreviewFrame testID="preview-film">
        {film && isFocused && (
          <VideoCover media={film} autoPlay referer={referer} jsToInject={jsToInject} style={{ flex: 1 }} />
        )}
      </PreviewFrame>
      {/* The link that older profiles have in place of a cover is no medium. */}
      {stored && stored.mediaId > 0 && (
        <View style={previewStyles.actions}>
          <DeleteCoverButton label="photo_delete" onDeleted={() => setDeleted(true)} />
        </View>
      )}
    </MediaPreviewWrapper>
  )
}
