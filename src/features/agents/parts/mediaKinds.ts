/** How a media item is displayed. */
export const MimeType = { Video: 'video', Image: 'image', Embed: 'embed' } as const
export type MimeType = (typeof MimeType)[keyof typeof MimeType]

/** Linked videos have no MIME type. They are embedded as a page, like everything that is neither image nor video. */
export function getMimeType(mimeType: string | undefined): MimeType {
  if (mimeType?.includes('video')) return MimeType.Video
  return mimeType?.includes('image') ? MimeType.Image : MimeType.Embed
}
