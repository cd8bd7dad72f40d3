import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { useMemo } from 'react'
import { CoverMediaMode, getCoverMediaMode, isVideoMedia } from './media/getCoverMediaMode'
import { isValidVideoUrl } from './media/videoLinks'

/** Describes what the cover consists of. Media that can't be shown don't count. */
export function describeCover(medias: readonly CoverMedia[] | null | undefined) {
  const [first] = medias ?? []
  const coverMediaMode = first ? getCoverMediaMode(medias!) : null
  const url = first?.mediaUrl ?? ''
  const isLinked = coverMediaMode === CoverMediaMode.SingleEmbed && !!url.trim() && isValidVideoUrl(url)
  const isUploadedVideo = coverMediaMode === CoverMediaMode.SingleVideo && !!url && isVideoMedia(first!)
  const hasImage = coverMediaMode === CoverMediaMode.SingleImage && !!url
  const hasVideo = isLinked || isUploadedVideo
  return {
    coverMediaMode,
    hasVideo,
    videoUrl: hasVideo ? url : undefined,
    /** Whether the video is a link instead of an uploaded file. A link from an older profile has no `mediaId`. */
    isPersonalVideoLink: isLinked && !first?.mediaType,
    hasImage,
    imageUrl: hasImage ? url : undefined,
    originalImageUrl: hasImage ? first?.originalFileUrl : undefined,
    imageMediaId: hasImage ? first?.mediaId : undefined,
    hasSlideshow: coverMediaMode === CoverMediaMode.Slideshow
  }
}

export const useCoverMediaData = (medias: readonly CoverMedia[] | null | undefined) =>
  useMemo(() => describeCover(medias), [medias])
