import { WebPage } from '@platform/web-pages/WebPage'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { useVimble } from '@vimble/packages/listing-creation'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { BadgeSmall } from '@vimble/packages/listing-creation/Badge'
import { Button } from '@vimble/packages/listing-creation/Button'
import { Image } from '@vimble/packages/listing-creation/Image'
import { Video } from '@vimble/video/Video'
import { StyleSheet, View } from 'react-native'
import { VIDEO_BUFFER_CONFIG } from '../../../draft/media/mediaConstants'
import { embedSource } from '../embedSource'
import { isMediaVideo } from '../media'
import { RotatedImage } from '../RotatedImage'
import type { EditMediaGalleryProps, GalleryMediaItem } from '../types'

interface MediaPageProps extends Pick<EditMediaGalleryProps, 'id' | 'texts' | 'updateCaptionCta'> {
  medium: GalleryMediaItem
  /** Videos are only rendered while they are visible. */
  isInView: boolean
}

const bufferOptions = {
  preferredForwardBufferDuration: VIDEO_BUFFER_CONFIG.maxBufferMs / 1000,
  minBufferForPlayback: VIDEO_BUFFER_CONFIG.bufferForPlaybackMs / 1000,
  waitsToMinimizeStalling: true
}
const phone = {
  scrollEnabled: false,
  bounces: false,
  mediaPlaybackRequiresUserAction: true,
  allowsInlineMediaPlayback: true,
  sharedCookiesEnabled: false,
  thirdPartyCookiesEnabled: false
}

function Medium({ medium, isInView, id }: Pick<MediaPageProps, 'medium' | 'isInView' | 'id'>) {
  const { color } = useVimble()
  const { id: mediaId, V550, file, thumb, embed_html, caption } = medium
  if (!isMediaVideo(medium)) {
    return (
      <RotatedImage
        id={`${id}-image-${mediaId}`}
        source={V550 ?? undefined}
        contentFit="contain"
        alt={caption ?? undefined}
        turn={medium.turn}
        style={[styles.medium, { backgroundColor: color('fill/active/tertiary') }]}
      />
    )
  }
  const page = !file && embed_html ? embedSource(embed_html) : undefined
  if (!isInView || (!file && !page)) {
    return <Image source={thumb ?? undefined} contentFit="contain" style={styles.medium} />
  }
  if (page) {
    return (
      <WebPage
        source={page}
        title={caption || `${mediaId}`}
        phone={phone}
        style={styles.medium}
        testID={`test-embed-${mediaId}`}
      />
    )
  }
  return (
    <Video
      source={{ uri: file! }}
      poster={thumb ?? undefined}
      aria-label={caption ?? undefined}
      muted
      bufferOptions={bufferOptions}
      style={[styles.medium, { borderWidth: 1, borderColor: color('border/active/secondary') }]}
      testID={`test-${id}-video-${mediaId}`}
    />
  )
}

/** A media item in the viewer, with its badges, messages and caption. */
export function MediaPage({ medium, isInView, id, texts, updateCaptionCta }: MediaPageProps) {
  const { id: mediaId, isCover, statusCode, suspReason, caption } = medium
  return (
    <View style={styles.page}>
      <Medium medium={medium} isInView={isInView} id={id} />
      {isCover && (
        <BadgeSmall color="green" style={styles.cover} testID="test-cover-badge">
          <BadgeSmall.Text>{texts.cover}</BadgeSmall.Text>
        </BadgeSmall>
      )}
      {statusCode === 'SUSP' && (
        <View style={styles.notice}>
          <Alert color="orange" style={styles.alert}>
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.Title>{texts.suspended}</Alert.Layout.Title>
              {suspReason ? <Alert.Layout.BodyText numberOfLines={4}>{suspReason}</Alert.Layout.BodyText> : null}
            </Alert.Layout>
          </Alert>
        </View>
      )}
      {updateCaptionCta && (
        <Button
          small
          type="light"
          disabled={updateCaptionCta.isDisabled}
          onPress={updateCaptionCta.onClick}
          style={styles.caption}
          testID={`test-${id}-edit-caption-${mediaId}`}
        >
          <Button.Icon>
            <EditPencilWriteOutline />
          </Button.Icon>
          <Button.Text typography="label/s">{caption || updateCaptionCta.text}</Button.Text>
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  medium: { flex: 1 },
  cover: { position: 'absolute', top: 10, left: 10 },
  notice: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  alert: { width: '90%' },
  caption: { position: 'absolute', bottom: 20, left: 10, maxWidth: '90%' }
})
