import type { PickedMedia } from '@platform/photos/photoLibrary'
import { type GalleryItem, mapPickedMedia } from '../../device-media/offers'

/** An upload in progress: a picked file, or a temporary entry while a linked video or tour is being added. */
export interface QueueEntry extends Partial<GalleryItem> {
  id: string
  /** In percent. Missing unless the file is being sent. */
  progress?: number
}

export interface PickedFile extends GalleryItem {
  /** In bytes. Missing for files from a phone's albums. */
  size?: number
}

export type Queue = ReadonlyMap<string, QueueEntry>
export type PickedFiles = ReadonlyMap<string, PickedFile>

/** Converts media from the system's picker to files for the upload queue, keyed by URI. */
export const filesOf = (media: readonly PickedMedia[]): PickedFiles =>
  new Map(media.map(each => [each.uri, { ...mapPickedMedia(each), size: each.fileSize }]))
