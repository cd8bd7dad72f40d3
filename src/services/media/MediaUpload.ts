import type { LocalFile } from '@platform/files/LocalFile'
import type { Region } from '../defaults'

export interface ListingMediaForm {
  /** The listing's ID. */
  ownerId: string
  mediaType: string
  mediaClass: string
  /** The app that sends the upload. */
  source: string
  userId: string
  /** ID of the signed-in user, if the listing belongs to another user. */
  overlappedUserId?: string
  caption: string
  sortOrder: string
  statusCode: string
  locale: string
  region: Region
  brand?: string
  mediaFile?: LocalFile
  thumbnailFile?: LocalFile
  /** Embed code of a linked video, which has no file. */
  videoEmbedHtml?: string
}

export interface ListingMediaResponse {
  /** ID of the new media item. */
  media: number | string
  statusCode: string
  /** Only videos have a thumbnail. For a linked video, `original` is the URL of the thumbnail. */
  cdn?: { original?: string; thumbnail?: string }
  s3Files?: { media?: { converted?: string[] } }
}

/** Upload form for the media on an agent's own page. */
export interface AgentMediaForm {
  /** The agent's ID. */
  ownerId: string
  mediaType: string
  mediaClass: string
  userId: number
  caption: string
  statusCode: string
  sortOrder?: string
  mediaFile?: LocalFile
  /** The cropped picture. */
  modifiedFile?: LocalFile
  /** Embed code of a linked video, which has no file. */
  videoEmbedHtml?: string
}

export interface AgentMediaResponse {
  /** ID of the new media item. */
  media: number
  mimeType?: string
  cdn?: { original?: string; modified?: string; converted?: string; thumbnail?: string }
}
