/** How a media item is displayed. */
export const MimeType = { Video: 'video', Image: 'image', Embed: 'embed' } as const
export type MimeType = (typeof MimeType)[keyof typeof MimeType]

/**
 * Returns how to display media of a MIME type. Everything but images and videos is embedded as a page, including linked
 * videos, which have no MIME type.
 */
export function getMimeType(mimeType: string | undefined): MimeType {
  if (mimeType?.includes('video')) return MimeType.Video
  return mimeType?.includes('image') ? MimeType.Image : MimeType.Embed
}
