import type { MediaSection } from '../../../stores/listing-creation/ListingMedia'

export const MAX_PHOTO_IMAGES_COUNT = 40
export const MAX_FLOORPLAN_IMAGES_COUNT = 5
export const MAX_EQUIRECTANGULAR_IMAGE = 15
/** In bytes. */
export const MAX_FILE_SIZE = 4_000_000
export const MAX_EQ_IMAGE_SIZE = 10_000_000
/** Minimum aspect ratio of 360° photos. Wider photos are accepted, because many cameras take them. */
export const EQ_IMAGE_ASPECT_RATIO = 1.875

interface Limits {
  count: number
  /** Maximum size of a file, in bytes. */
  size: number
  is360: boolean
}

export const limits: Record<MediaSection, Limits> = {
  propertyPhoto: { count: MAX_PHOTO_IMAGES_COUNT, size: MAX_FILE_SIZE, is360: false },
  floorplan: { count: MAX_FLOORPLAN_IMAGES_COUNT, size: MAX_FILE_SIZE, is360: false },
  '360Photo': { count: MAX_EQUIRECTANGULAR_IMAGE, size: MAX_EQ_IMAGE_SIZE, is360: true }
}
