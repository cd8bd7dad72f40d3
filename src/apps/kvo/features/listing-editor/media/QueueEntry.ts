import type { PickedMedia } from '@platform/photoLibrary'
import { type GalleryItem, mapPickedMedia } from '../../device-media/offers'

/** An upload in progress: a picked file, or the placeholder of a link. */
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

/** Converts files from the system's picker. */
export const filesOf = (media: readonly PickedMedia[]): PickedFiles =>
  new Map(media.map(each => [each.uri, { ...mapPickedMedia(each), size: each.fileSize }]))
