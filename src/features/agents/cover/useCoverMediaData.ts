import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { useMemo } from 'react'
import { CoverMediaMode, getCoverMediaMode, isVideoMedia } from './media/getCoverMediaMode'
import { isValidVideoUrl } from './media/videoLinks'

/** Describes what the cover consists of. Media that can't be shown don't count. */
export function describeCover(medias: readonly CoverMedia[] | null | undefined) {
  const [first] = medias ?? []
  const coverMediaMode = first ? getCoverMediaMode(medias!) : null
  const address = first?.mediaUrl ?? ''
  const isLinked = coverMediaMode === CoverMediaMode.SingleEmbed && !!address.trim() && isValidVideoUrl(address)
  const isFilm = coverMediaMode === CoverMediaMode.SingleVideo && !!address && isVideoMedia(first!)
  const hasImage = coverMediaMode === CoverMediaMode.SingleImage && !!address
  const hasVideo = isLinked || isFilm
  return {
    coverMediaMode,
    hasVideo,
    videoUrl: hasVideo ? address : undefined,
    /** Also true for links that are stored as covers. Only those have a `mediaId`. */
    isPersonalVideoLink: isLinked && !first?.mediaType,
    hasImage,
    imageUrl: hasImage ? address : undefined,
    originalImageUrl: hasImage ? first?.originalFileUrl : undefined,
    imageMediaId: hasImage ? first?.mediaId : undefined,
    hasSlideshow: coverMediaMode === CoverMediaMode.Slideshow
  }
}

export const useCoverMediaData = (medias: readonly CoverMedia[] | null | undefined) =>
  useMemo(() => describeCover(medias), [medias])
