import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { MediaClass, MediaType } from '../../../../base/constants/media'
import { type EMBED_VIDEO, EMBED_VIDEO_GUIDE } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../../base/navigation/Routes'
import { HeaderRightButton } from '../../../../kit/header/HeaderRightButton'
import { Input } from '../../../../kit/input/Input'
import { useTheme } from '../../../../kit/theme'
import { validateEmbeddedHtml } from '../../../../kit/video/validateEmbeddedHtml'
import { useStore } from '../../../../stores/StoreProvider'
import { UnclearOutcomeError } from '../../model/failures'
import { isUploaded } from '../mediaKinds'
import { TextLink } from '../TextLink'

/** Adds a video or virtual tour by its link. */
export function EmbedVideoScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { mediaClass = MediaClass.UploadedMovie, mediaType = MediaType.Movie }: Partial<EmbedParams> =
    useRoute<ScreenRoute<typeof EMBED_VIDEO>>().params ?? {}
  const { editListing: editor, embedVideoService } = useStore()
  const { formatMessage } = useLocalize()
  const { editListingMedia: styles, colors } = useTheme()
  const [link, setLink] = useState('')
  const [error, setError] = useState('')
  const [isBusy, setBusy] = useState(false)
  const isVideo = mediaType === MediaType.Movie

  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])

  const embed = useEffectEvent(async () => {
    if (!isUploaded(mediaClass)) return
    setBusy(true)
    const { session } = editor
    try {
      const { response, url = link } = isVideo
        ? await validateEmbeddedHtml(link, formatMessage, embedVideoService)
        : { response: { status: true, message: '' } }
      if (!response.status) return setError(response.message)
      // Don't add the video if the agent has gone back meanwhile.
      if (session.isClosed || !isMounted.current) return
      await editor.withLoader(editor.mediaDetailScreen.embedMedia(url, mediaClass))
      if (navigation.isFocused()) navigation.goBack()
    } catch (failure) {
      const isUnknown = failure instanceof UnclearOutcomeError
      setError(formatMessage({ id: isUnknown ? failure.textId : 'edit_listings.embed_video_failed' }))
    } finally {
      setBusy(false)
    }
  })

  const title = formatMessage({ id: 'edit_listings.embed_video_header_right_button' })
  const isDisabled = !link.trim() || isBusy
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderRightButton
          id="embed-video-add"
          title={title}
          titleStyle={{ color: colors.link }}
          disabled={isDisabled}
          onPress={embed}
        />
      )
    })
  }, [navigation, title, colors, isDisabled])

  return (
    <KeyboardScrollView
      style={styles.container}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <Input
        id="embed-video-input"
        label={formatMessage({ id: 'edit_listings.embed_video_placeholder' })}
        infoText={isVideo ? formatMessage({ id: 'edit_listings.embed_video_instructions' }) : undefined}
        multiline
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="url"
        value={link}
        error={error}
        onChangeText={text => {
          setLink(text)
          setError('')
        }}
      />
      <TextLink
        id="embed-video-how-to"
        title={formatMessage({ id: 'edit_listings.embed_video_how_to' })}
        onPress={() =>
          navigation.navigate(EMBED_VIDEO_GUIDE, {
            headerTitle: formatMessage({ id: 'edit_listings.embed_video_guide_title' })
          })
        }
      />
    </KeyboardScrollView>
  )
}

type EmbedParams = NonNullable<ScreenRoute<typeof EMBED_VIDEO>['params']>
