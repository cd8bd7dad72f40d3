import { LoadingIndicator } from '@core/result-screens/LoadingIndicator'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { Surface } from '@vimble/packages/agent-profile'
import { StyleSheet } from 'react-native'
import { ErrorOverlay } from '../../posts/form/ErrorOverlay'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'
import { PreviewFrame } from './PreviewFrame'

interface PreviewPictureProps {
  src: string
  alt: string
  /** Whether the photo is still being moderated. */
  isLoading: boolean
  isSuspended: boolean
}

/** Preview of a cover photo, with the result of its moderation. */
export function PreviewPicture({ src, alt, isLoading, isSuspended }: PreviewPictureProps) {
  const t = useAgentsTranslation()
  return (
    <PreviewFrame testID="preview-picture">
      <VimbleImage src={src} alt={alt} aspectRatio="unset" objectFit="cover" style={styles.picture} />
      {isLoading && (
        <Surface
          backgroundColor="fill/overlay"
          testID="checking-overlay"
          style={[StyleSheet.absoluteFill, styles.waiting]}
        >
          <LoadingIndicator />
        </Surface>
      )}
      {isSuspended && <ErrorOverlay label={t('error_media_guidelines')} />}
    </PreviewFrame>
  )
}

const styles = StyleSheet.create({
  picture: { aspectRatio: COVER_ASPECT_RATIO },
  waiting: { alignItems: 'center', justifyContent: 'center' }
})
