import type { LocalizedText } from '../../base/formats/localize'

/** Pictures of a listing, each in a list of its own. */
export type MediaSection = 'propertyPhoto' | 'floorplan' | '360Photo'

export const UPLOAD_STATUS = { uploading: 'uploading', uploaded: 'uploaded', failed: 'failed' } as const

/** A picture of the listing, from the moment in which it is picked. */
export interface MediaItem {
  /** Its own for as long as the editor is open, wherever the picture is dragged. */
  key: string
  status: keyof typeof UPLOAD_STATUS
  /** What is shown: the phone's own file until it is uploaded. */
  path: string
  uploadedUrl?: string
  /** Its name in the image store. */
  uploadedPath?: string
  isKVOMedia?: boolean | null
  width?: number | null
  height?: number | null
  caption?: LocalizedText | null
  /** So far it is still to be turned, in degrees. */
  rotate?: number
  /** The listing's own record of it. */
  id?: string | number | null
}

/** A picture of a project's library. */
export interface GalleryPhoto {
  id: number
  path: string
  width: number
  height: number
}

export interface VideoObject {
  /** Always one. */
  videos: { id: string; url: string }[]
  error: string
}

export const emptyVideo: VideoObject = { videos: [{ id: '', url: '' }], error: '' }

/** What the image editor hands back. */
export interface RotatedMedia {
  imageName: string
  isCoverImage: boolean
  index: number
  /** In degrees, clockwise: 0, 90, 180 or 270. */
  rotate: number
  type?: string
  caption?: LocalizedText | null
}
