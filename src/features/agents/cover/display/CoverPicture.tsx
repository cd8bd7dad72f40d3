import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { StyleSheet } from 'react-native'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'
import { isVideoMedia } from '../media/getCoverMediaMode'
import { VideoControl } from './VideoControl'

/** A photo, or the thumbnail of a video. */
export function CoverPicture({ media }: { media: CoverMedia }) {
  const isVideo = isVideoMedia(media)
  const url = isVideo ? media.thumbnail : media.mediaUrl
  return (
    <>
      {url ? (
        <VimbleImage
          nativeID={String(media.mediaId)}
          src={url}
          alt=""
          aspectRatio="unset"
          objectFit="cover"
          style={styles.picture}
        />
      ) : null}
      {isVideo && <VideoControl />}
    </>
  )
}

const styles = StyleSheet.create({ picture: { aspectRatio: COVER_ASPECT_RATIO } })
