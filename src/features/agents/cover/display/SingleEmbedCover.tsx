import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { WebPage } from '@platform/web-pages/WebPage'
import { webProps } from '@vimble/foundation/webProps'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { videoURL } from '../media/videoLinks'
import { CoverFrame } from './CoverFrame'

interface SingleEmbedCoverProps {
  media: CoverMedia
  /** URL of the marketplace's website, which video sites require as the referrer. */
  referer: string
  onPress: () => void
}

/** Shows the player of a linked video without playing the video. A press opens the viewer, which plays it. */
export function SingleEmbedCover({ media, referer, onPress }: SingleEmbedCoverProps) {
  const t = useAgentsTranslation()
  return (
    <View>
      <View aria-hidden {...webProps({ inert: true })} style={[StyleSheet.absoluteFill, styles.still]}>
        <WebPage
          title={t('cover_video')}
          source={{ uri: videoURL(media.mediaUrl) }}
          phone={{
            headers: { referer },
            mediaPlaybackRequiresUserAction: true,
            cacheEnabled: true,
            cacheMode: 'LOAD_DEFAULT',
            domStorageEnabled: false,
            bounces: false,
            scrollEnabled: false
          }}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <CoverFrame label={t('cover_open_video')} testID="cover-embed" onPress={onPress}>
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      </CoverFrame>
    </View>
  )
}

const styles = StyleSheet.create({
  still: { pointerEvents: 'none' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.1)' }
})
