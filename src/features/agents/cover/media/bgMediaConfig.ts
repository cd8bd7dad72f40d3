/** Limits for cover media. */
export const bgMediaConfig = {
  photo: { maxFileSizeBytes: 10 * 1024 * 1024, acceptedMimePrefixes: ['image/'] },
  video: { maxFileSizeBytes: 50 * 1024 * 1024, acceptedMimePrefixes: ['video/'] },
  slideshow: { minItems: 2, maxItems: 5 },
  moderation: { backgroundPhotoEnabled: true, backgroundVideoEnabled: true, slideshowEnabled: true }
}

export const MIN_SLIDESHOW_PHOTOS = bgMediaConfig.slideshow.minItems
export const MAX_SLIDESHOW_PHOTOS = bgMediaConfig.slideshow.maxItems
/** Maximum size of a photo. */
export const MAX_FILE_SIZE_BYTES = bgMediaConfig.photo.maxFileSizeBytes
/** Compression quality of photos picked on phones, from 0 to 1 (best). */
export const IMAGE_QUALITY = 0.8
/** File extensions of photos that can be uploaded. */
export const SUPPORTED_IMAGE_TYPES = ['jpg', 'jpeg', 'png']
/** Width divided by height. */
export const COVER_ASPECT_RATIO = 188 / 133

export const isMimeAllowed = (mimeType: string | undefined, prefixes: readonly string[]): boolean =>
  prefixes.some(prefix => mimeType?.startsWith(prefix))

/** Whether a file is small enough, in bytes. Also true if its size is unknown. */
export const isWithinMaxFileSize = (size: number | undefined, limit: number): boolean => !size || size <= limit

export const isSlideshowItemCountValid = (count: number): boolean =>
  count >= MIN_SLIDESHOW_PHOTOS && count <= MAX_SLIDESHOW_PHOTOS

export function isModerationEnabled(kind: 'photo' | 'video' | 'slideshow'): boolean {
  const { backgroundPhotoEnabled, backgroundVideoEnabled, slideshowEnabled } = bgMediaConfig.moderation
  return { photo: backgroundPhotoEnabled, video: backgroundVideoEnabled, slideshow: slideshowEnabled }[kind]
}
