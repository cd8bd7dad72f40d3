import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { useState } from 'react'
import { View } from 'react-native'
import { getMimeType, MimeType } from '../../parts/mediaKinds'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'
import { getJavaScriptToInject } from './playerScript'
import { VideoCover } from './VideoCover'

interface MediaViewProps {
  media: CoverMedia
  referer: string
  imageWidth: number
  /** Height that is available in the window. */
  maxHeight: number
  /** False for the neighbouring pages, which are rendered, but must not play. */
  isInView: boolean
}

/** One photo or video in the viewer. */
export function MediaView({ media, referer, imageWidth, maxHeight, isInView }: MediaViewProps) {
  const t = useAgentsTranslation()
  const [jsToInject] = useState(getJavaScriptToInject)
  const height = Math.min(maxHeight, 450, Math.max(250, imageWidth / COVER_ASPECT_RATIO))
  const size = { height, width: Math.min(imageWidth, height * COVER_ASPECT_RATIO), alignSelf: 'center' } as const
  if (getMimeType(media.mimeType) === MimeType.Image) {
    return (
      <VimbleImage src={media.mediaUrl} alt={t('cover_photo')} aspectRatio="unset" objectFit="cover" style={size} />
    )
  }
  if (!isInView) return <View style={size} />
  return <VideoCover media={media} jsToInject={jsToInject} autoPlay referer={referer} style={size} />
}
