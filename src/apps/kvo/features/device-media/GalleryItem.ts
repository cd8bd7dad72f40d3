import type { PhotoEdge } from '@platform/photos/PhoneLibrary'
import type { PickedMedia } from '@platform/photos/photoLibrary'

export interface Section {
  /** Sections with smaller numbers come first. */
  order: number
  title: string
}

/** A photo or video on the phone. */
export interface GalleryItem {
  id: string
  /** URI to display the item. To upload the file, use `fetchFile`. */
  path: string
  /** MIME type. */
  type: string
  name?: string
  /** In seconds. */
  playableDuration?: number
  /** File extension. */
  format?: string
  section?: Section
}

function getAssetFormat(name: string | null | undefined, type: string | undefined): string | undefined {
  if (name) return name.slice(name.lastIndexOf('.') + 1)
  return type?.slice(type.lastIndexOf('/') + 1) || undefined
}

/** Converts an item of the phone's photo library. If given a list, converts its first item. */
export function mapAndroidAsset(edges: PhotoEdge): GalleryItem
export function mapAndroidAsset(edges: PhotoEdge | readonly PhotoEdge[]): GalleryItem | undefined
export function mapAndroidAsset(edges: PhotoEdge | readonly PhotoEdge[]): GalleryItem | undefined {
  const edge = 'node' in edges ? edges : edges[0]
  if (!edge) return undefined
  const { type, image } = edge.node
  return {
    id: image.uri,
    path: image.uri,
    type,
    name: image.filename ?? undefined,
    playableDuration: image.playableDuration ?? undefined,
    format: getAssetFormat(image.filename, type)
  }
}

/** Converts a file that was chosen in a browser. */
export const mapPickedMedia = ({ uri, fileName, mimeType, type, duration }: PickedMedia): GalleryItem => ({
  id: uri,
  path: uri,
  type: mimeType ?? type ?? 'image',
  name: fileName,
  playableDuration: duration ? duration / 1000 : undefined,
  format: getAssetFormat(fileName, mimeType)
})
