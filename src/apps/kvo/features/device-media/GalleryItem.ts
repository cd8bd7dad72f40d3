import type { PhotoEdge } from '@platform/PhoneLibrary'
import type { PickedMedia } from '@platform/photoLibrary'

export interface Section {
  /** Sections with smaller numbers stand further up. */
  order: number
  title: string
}

/** A photo or video of the phone. */
export interface GalleryItem {
  id: string
  /** Shows it. `fetchFile` gives what can be uploaded. */
  path: string
  /** Its MIME type. */
  type: string
  name?: string
  /** In seconds. */
  playableDuration?: number
  /** The ending of its name. */
  format?: string
  section?: Section
}

function getAssetFormat(name: string | null | undefined, type: string | undefined): string | undefined {
  if (name) return name.slice(name.lastIndexOf('.') + 1)
  return type?.slice(type.lastIndexOf('/') + 1) || undefined
}

/** The item of an edge, or of the first of a list. */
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

/** What was chosen in the picker of a browser. */
export const mapPickedMedia = ({ uri, fileName, mimeType, type, duration }: PickedMedia): GalleryItem => ({
  id: uri,
  path: uri,
  type: mimeType ?? type ?? 'image',
  name: fileName,
  playableDuration: duration ? duration / 1000 : undefined,
  format: getAssetFormat(fileName, mimeType)
})
