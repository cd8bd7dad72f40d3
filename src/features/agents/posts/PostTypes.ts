import type { ProfilePost } from '@core/agent-profile/ProfilePost'
import { getMimeType, MimeType } from '../parts/mediaKinds'

export const PostTypes = { Photo: 'PHOTO', Document: 'DOCUMENT', Link: 'LINK' } as const
export type PostTypes = (typeof PostTypes)[keyof typeof PostTypes]

/** Returns the type with which a post was created. */
export function postTypeOf({ link, featuredMedia }: ProfilePost): PostTypes {
  if (link) return PostTypes.Link
  const media = featuredMedia?.[0]
  return !media || getMimeType(media.mimeType) === MimeType.Image ? PostTypes.Photo : PostTypes.Document
}
