import type { PickedMedia } from '@platform/photoLibrary'
import { type GalleryItem, mapPickedMedia } from '../../device-media/offers'

/** What is on its way to the server: a picked file, or the place of a link. */
export interface QueueEntry extends Partial<GalleryItem> {
  id: string
  /** From 0 to 100, while the file is being sent. */
  progress?: number
}

export interface PickedFile extends GalleryItem {
  /** In bytes. The albums of a phone do not tell it. */
  size?: number
}

export type Queue = ReadonlyMap<string, QueueEntry>
export type PickedFiles = ReadonlyMap<string, PickedFile>

/** What was chosen in the picker of the phone or the browser. */
export const filesOf = (media: readonly PickedMedia[]): PickedFiles =>
  new Map(media.map(each => [each.uri, { ...mapPickedMedia(each), size: each.fileSize }]))
