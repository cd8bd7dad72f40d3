/*
 * Stacks optional media and the texts of `MediaCardContent` on a bordered surface. The card uses
 * `type`, `source` and `style` itself and passes the other props on to the content, while `title`
 * also labels the media for screen readers.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { Video } from '@vimble/video/Video'
import type { StyleProp, ViewStyle } from 'react-native'
import { Platform } from '../theme/Platform'
import { MediaCardContent, type MediaCardContentProps } from './MediaCardContent'

interface MediaCardProps extends MediaCardContentProps {
  type: 'image' | 'video'
  /** Image or video: a bundled file or a URL. */
  source?: number | string | { uri: string }
  /**
   * Comes after the card's own padding and gap, so it can override both.
   */
  style?: StyleProp<ViewStyle>
}

/** Card with an image or a muted video, and a text about it. */
export function MediaCard({ type, source, style, ...content }: MediaCardProps) {
  const { spacing } = useVimble()
  // Image and video share this box, so the media area keeps its height when `type` changes. `as
  // const` keeps '100%' a literal, because style types don't accept a plain `string` as a width.
  const box = { width: '100%', height: Platform.SizeScale(320) } as const
  return (
    <Surface
      accessible={false}
      elevation="soft/down/small"
      borderWidth={1}
      borderRadius="medium"
      style={[{ padding: spacing('x6'), gap: spacing('x4') }, style]}
    >
      {source && type === 'image' ? (
        <Image id="media-card-image" source={source} alt={content.title} style={box} />
      ) : null}
      {source && type === 'video' ? (
        <Video
          {...injectViewId('media-card-video')}
          source={source}
          aria-label={content.title}
          controls="none"
          contentFit="cover"
          autoPlay
          muted
          loop
          playsInBackground
          style={box}
        />
      ) : null}
      <MediaCardContent {...content} />
    </Surface>
  )
}
