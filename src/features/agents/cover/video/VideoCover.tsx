import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import { WebPage } from '@platform/web-pages/WebPage'
import type { WebPageHandle } from '@platform/web-pages/WebPageProps'
import { Video } from '@vimble/video/Video'
import { useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { videoURL, withParameters } from '../media/videoLinks'
import { callInPage, PlayerMessage } from './playerScript'

interface VideoCoverProps {
  /** A linked video has no MIME type. */
  media: Pick<CoverMedia, 'mediaUrl' | 'mimeType'> & Partial<Pick<CoverMedia, 'thumbnail'>>
  /** Script for the player's page. Defines the functions that `callInPage` calls. */
  jsToInject?: string
  autoPlay?: boolean
  /** URL of the marketplace's website, which video sites require as the referrer. */
  referer: string
  style?: StyleProp<ViewStyle>
}

/** Plays the video of a cover, either an uploaded file or a link to a video site. */
export function VideoCover({ media, style, ...rest }: VideoCoverProps) {
  const { mediaUrl, mimeType, thumbnail } = media
  const { autoPlay = false } = rest
  const t = useAgentsTranslation()
  if (!mimeType) return <LinkedVideo {...rest} url={mediaUrl} autoPlay={autoPlay} style={style} />
  return (
    <Video
      source={mediaUrl}
      poster={thumbnail || undefined}
      aria-label={t('cover_video')}
      contentFit="cover"
      autoPlay={autoPlay}
      controls={autoPlay ? 'full' : 'none'}
      style={style}
    />
  )
}

const playerParameters = {
  autoplay: '1',
  mute: '1',
  enablejsapi: '1',
  playsinline: '1',
  controls: '1',
  showinfo: '0',
  rel: '0',
  fs: '0',
  modestbranding: '0',
  iv_load_policy: '3',
  disablekb: '1',
  fullscreen_button: '0',
  closed_caption: '0',
  timestamp: '0',
  play_button: '1'
}

/** With a phone's user agent, video sites would send players that lack some of the controls. */
const desktopBrowser =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36'

interface LinkedVideoProps extends Pick<VideoCoverProps, 'jsToInject' | 'referer' | 'style'> {
  url: string
  autoPlay: boolean
}

function LinkedVideo({ url, jsToInject, autoPlay, referer, style }: LinkedVideoProps) {
  const t = useAgentsTranslation()
  const page = useRef<WebPageHandle>(null)
  const [isPaused, setPaused] = useState(!autoPlay)
  const [isLoaded, setLoaded] = useState(false)
  const player = videoURL(url)

  useEffect(() => {
    page.current?.run(callInPage(isPaused ? 'pauseVideo' : 'playVideo'))
  }, [isPaused])
  useEffect(() => {
    if (isLoaded && jsToInject) page.current?.run(jsToInject)
  }, [isLoaded, jsToInject])

  return (
    <View style={[styles.frame, style]}>
      <WebPage
        ref={page}
        title={t('cover_video')}
        source={{ uri: autoPlay ? withParameters(player, playerParameters) : player }}
        onLoad={() => setLoaded(true)}
        onError={() => setLoaded(true)}
        onMessage={message => {
          if (message === PlayerMessage.Playing) setPaused(false)
          if (message === PlayerMessage.Paused || message === PlayerMessage.Ended) setPaused(true)
        }}
        phone={{
          headers: { referer },
          userAgent: desktopBrowser,
          allowsInlineMediaPlayback: true,
          mediaPlaybackRequiresUserAction: !autoPlay,
          domStorageEnabled: false,
          androidLayerType: 'hardware',
          mixedContentMode: 'compatibility',
          bounces: false,
          scrollEnabled: false
        }}
        style={StyleSheet.absoluteFill}
      />
      {!isLoaded && (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          <ResultLoadingIndicator />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  loading: { pointerEvents: 'none' }
})
