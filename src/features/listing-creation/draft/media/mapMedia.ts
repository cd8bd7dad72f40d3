import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import { numericId } from '@core/network/numericId'
import { settings } from '@platform/build/settings'
import type { ListingMedia } from '@service/wrapper-listings/Listing'

/** Image sizes, as they appear in image URLs. */
export const ImageViewType = {
  THUMBNAIL: 'V150',
  MEDIUM: 'V350',
  LARGE: 'R550X550',
  ORIGINAL: 'V800',
  SBO_LEGACY: '800x800-fit'
} as const
export type ImageViewType = (typeof ImageViewType)[keyof typeof ImageViewType]

export const resolveUrlTemplate = (template: string, viewType: ImageViewType): string =>
  template.replace(/\$\{viewType\}/, viewType)

const isLegacy = (address: string) => /^(?:https?:)?\/\/([^/:?#]+)/.exec(address)?.[1] === settings.legacyImageHost

export const getImageViewType = (address: string): ImageViewType =>
  isLegacy(address) ? ImageViewType.SBO_LEGACY : ImageViewType.LARGE

export const getThumbnailViewType = (address: string): ImageViewType =>
  isLegacy(address) ? ImageViewType.SBO_LEGACY : ImageViewType.THUMBNAIL

/** A media item in the service's format, or one that is already in a draft. */
type ServerMedia = Partial<ListingMedia> & Pick<ListingMedia, 'id'> & Partial<Pick<VideoItem, 'file' | 'thumb'>>
type ServerVideo = ServerMedia & Partial<Pick<VideoItem, 'embed_html' | 'convertedVideoUrls'>>

export const mapMediaImages = (media: readonly ServerMedia[]): ImageItem[] => media.map(mapMediaImage)

export const mapMediaVideos = (media: readonly ServerVideo[]): VideoItem[] => media.map(mapMediaVideo)

export function mapMediaImage(media: ServerMedia): ImageItem {
  const { urlTemplate, thumbnailUrl, V150, V550, rotationAngle, savedRotationAngle } = media
  const template = urlTemplate || thumbnailUrl || V150 || V550 || ''
  return {
    ...commonFieldsOf(media),
    rotationAngle,
    savedRotationAngle,
    V150: V150 || resolveUrlTemplate(template, getThumbnailViewType(template)),
    V350: resolveUrlTemplate(template, ImageViewType.MEDIUM),
    V550: V550 || resolveUrlTemplate(template, getImageViewType(template))
  }
}

export function mapMediaVideo(media: ServerVideo): VideoItem {
  const { thumbnailUrl, thumb, type, width, height, isConverted } = media
  const template = thumbnailUrl || thumb || ''
  return {
    ...commonFieldsOf(media),
    type,
    width,
    height,
    isConverted,
    file: media.url || media.file || undefined,
    embed_html: media.embedHtml || media.embed_html || undefined,
    thumb: thumb || resolveUrlTemplate(template, getThumbnailViewType(template)),
    convertedVideoUrls: media.converted ?? media.convertedVideoUrls
  }
}

const commonFieldsOf = ({
  id,
  caption,
  statusCode,
  suspReason,
  appealComment,
  appealSent,
  sortOrder,
  isCover
}: ServerMedia) => ({
  id: numericId(id),
  caption,
  statusCode,
  suspReason,
  appealComment,
  appealSent,
  sortOrder: sortOrder ?? 0,
  isCover
})
