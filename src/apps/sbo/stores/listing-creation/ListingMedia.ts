import type { LocalizedText } from '../../base/formats/localize'

/** The types of photos. Each type has a separate list. */
export type MediaSection = 'propertyPhoto' | 'floorplan' | '360Photo'

export const UPLOAD_STATUS = { uploading: 'uploading', uploaded: 'uploaded', failed: 'failed' } as const

/** A photo in a listing editor, from the moment it is picked. */
export interface MediaItem {
  /** Stays the same while the editor is open, even if the photo is moved. */
  key: string
  status: keyof typeof UPLOAD_STATUS
  /** The image to show: the local file until the upload is complete. */
  path: string
  uploadedUrl?: string
  /** Path in the image store. */
  uploadedPath?: string
  isKVOMedia?: boolean | null
  width?: number | null
  height?: number | null
  caption?: LocalizedText | null
  /** Rotation that still has to be applied, in degrees. */
  rotate?: number
  /** ID of the image in the saved listing. */
  id?: string | number | null
}

/** A photo from a project's gallery. */
export interface GalleryPhoto {
  id: number
  path: string
  width: number
  height: number
}

export interface VideoObject {
  /** The listing's video link. Always has exactly one entry. */
  videos: { id: string; url: string }[]
  error: string
}

export const emptyVideo: VideoObject = { videos: [{ id: '', url: '' }], error: '' }

/** Result of the image editor. */
export interface RotatedMedia {
  imageName: string
  isCoverImage: boolean
  index: number
  /** Clockwise, in degrees: 0, 90, 180 or 270. */
  rotate: number
  type?: string
  caption?: LocalizedText | null
}
