import type { LocalFile } from '@platform/LocalFile'
import type { Region } from '../defaults'

/** A medium of a listing on its way to the service. */
export interface ListingMediaForm {
  /** The listing's id. */
  ownerId: string
  mediaType: string
  mediaClass: string
  /** The app that sends it. */
  source: string
  userId: string
  /** The signed-in user, when that is not the one the listing belongs to. */
  overlappedUserId?: string
  caption: string
  sortOrder: string
  statusCode: string
  locale: string
  region: Region
  brand?: string
  mediaFile?: LocalFile
  thumbnailFile?: LocalFile
  /** The markup of a linked video, which has no file. */
  videoEmbedHtml?: string
}

export interface ListingMediaAnswer {
  /** The new medium's id. */
  media: number | string
  statusCode: string
  /** Only a video has a thumbnail; a linked one has it for its original. */
  cdn?: { original?: string; thumbnail?: string }
  s3Files?: { media?: { converted?: string[] } }
}

/** A medium of an agent's own page. */
export interface AgentMediaForm {
  /** The agent's id. */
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
  /** The markup of a linked video, which has no file. */
  videoEmbedHtml?: string
}

export interface AgentMediaAnswer {
  /** The new medium's id. */
  media: number
  mimeType?: string
  cdn?: { original?: string; modified?: string; converted?: string; thumbnail?: string }
}
