import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { MediaTypes } from '@service/media/mediaCodes'

export const CoverMediaMode = {
  SingleImage: 'single-image',
  SingleVideo: 'single-video',
  SingleEmbed: 'single-embed',
  Slideshow: 'slideshow'
} as const
export type CoverMediaMode = (typeof CoverMediaMode)[keyof typeof CoverMediaMode]

type MediaInfo = Pick<CoverMedia, 'mediaType' | 'mediaUrl'>

const isOnVideoSite = ({ mediaUrl }: MediaInfo) => /youtube\.com|vimeo\.com/.test(mediaUrl)

/** Whether this is an uploaded video. New uploads have the type "VIDEO" until the profile is loaded again. */
export const isVideoMedia = (item: MediaInfo): boolean =>
  item.mediaType === MediaTypes.Movie ||
  item.mediaType === MediaTypes.Video ||
  (item.mediaType === 'VIDEO' && !isOnVideoSite(item))

/** Returns the layout for a cover with at least one media item. */
export function getCoverMediaMode([first, ...others]: readonly MediaInfo[]): CoverMediaMode {
  if (others.length > 0) return CoverMediaMode.Slideshow
  if (!first?.mediaType) return CoverMediaMode.SingleEmbed
  if (isVideoMedia(first)) return CoverMediaMode.SingleVideo
  const isImage = first.mediaType === MediaTypes.Image || !isOnVideoSite(first)
  return isImage ? CoverMediaMode.SingleImage : CoverMediaMode.SingleEmbed
}
