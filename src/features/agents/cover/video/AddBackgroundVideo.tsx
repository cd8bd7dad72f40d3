import { completeLink } from '@core/embedded-video/completeLink'
import { playableAddress } from '@core/embedded-video/playableAddress'
import { ConnectionError } from '@core/network/errors'
import { VideoClipFilmMovieOutline } from '@vimble/icons/VideoClipFilmMovieOutline'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { useAtomValue, useSetAtom, useStore } from 'jotai'
import { View } from 'react-native'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useSave } from '../../frame/useSave'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { waitForFocus } from '../../navigation/waitForFocus'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { PreviewMode } from '../PreviewMode'
import {
  isVideoFromLinkAtom,
  type NewVideo,
  recentlyUploadedVideoAtom,
  resetVideoPreviewStateAtom
} from '../preview-state/videoPreviewAtoms'
import { pickVideo } from './pickVideo'
import { VideoLinkForm } from './VideoLinkForm'
import { validateLinkedMediaAtoms } from './validateLinkedMediaAtoms'
import { remoteVideoLinkErrorAtom, videoLinkAtom, videoLinkErrorAtom } from './videoLinkAtoms'

/** Screen for selecting a cover video, from the phone or by its link. */
export function AddBackgroundVideo() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { showError, dismissAll } = useToast()
  const store = useStore()
  const navigation = useAgentsNavigation()
  const link = useAtomValue(videoLinkAtom)
  const error = useAtomValue(videoLinkErrorAtom)
  const setRemoteError = useSetAtom(remoteVideoLinkErrorAtom)

  const preview = (video: NewVideo, isFromLink: boolean) => {
    // The agent may have left this screen meanwhile.
    if (!navigation.isFocused()) return
    store.set(resetVideoPreviewStateAtom)
    store.set(recentlyUploadedVideoAtom, video)
    store.set(isVideoFromLinkAtom, isFromLink)
    navigation.navigate(Screen.VideoPreview, { mode: PreviewMode.New })
  }
  const check = useSave(validateLinkedMediaAtoms, {
    progressMessage: 'video_link_checking',
    successMessage: null,
    onSaved: response => {
      const mediaUrl = playableAddress(link, response)
      if (mediaUrl) preview({ mediaUrl, mimeType: '' }, true)
      else setRemoteError('video_link_not_playable')
    },
    describeFailure: exception => ({
      title: 'video_link_unchecked_title',
      message: exception instanceof ConnectionError ? 'video_link_offline' : 'video_link_unchecked'
    })
  })
  const pick = async () => {
    dismissAll()
    const { video, error: problem } = await pickVideo()
    if (problem) showError({ title: t('upload_video_error'), message: t(problem) })
    if (!video) return
    await waitForFocus(navigation)
    preview({ mediaUrl: video.uri, mimeType: video.mimeType! }, false)
  }

  return (
    <EditScreenWrapper
      header={{ title: t('add_video_title') }}
      footer={[
        {
          title: t('add_video_continue'),
          testID: 'video-link-continue',
          disabled: !link.trim() || error !== '',
          onPress: () => check(completeLink(link.trim()))
        }
      ]}
      style={{ gap: spacing('x6') }}
    >
      <View style={{ gap: spacing('x2') }}>
        <Button type="secondary" testID="pick-video" onPress={pick}>
          <VideoClipFilmMovieOutline />
          <Button.Text>{t('add_video_from_phone')}</Button.Text>
        </Button>
        <Text typography="caption/xs" color="text/active/secondary">
          {t('add_video_from_phone_hint')}
        </Text>
      </View>
      <VideoLinkForm />
    </EditScreenWrapper>
  )
}
