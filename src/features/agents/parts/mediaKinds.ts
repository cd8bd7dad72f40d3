/** What a medium is shown with. */
export const MimeType = { Video: 'video', Image: 'image', Embed: 'embed' } as const
export type MimeType = (typeof MimeType)[keyof typeof MimeType]

/** A linked video has no MIME type, and what is neither picture nor video is shown as a page, too. */
export function getMimeType(mimeType: string | undefined): MimeType {
  if (mimeType?.includes('video')) return MimeType.Video
  return mimeType?.includes('image') ? MimeType.Image : MimeType.Embed
}
