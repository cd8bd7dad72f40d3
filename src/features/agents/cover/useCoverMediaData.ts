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
    /** Also true for a linked video that is stored as the cover. Only stored covers have a `mediaId`. */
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
