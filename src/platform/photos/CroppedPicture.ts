/** A rectangular part of a picture, in the picture's own pixels. */
export interface PixelRectangle {
  originX: number
  originY: number
  width: number
  height: number
}

/**
 * Cropped image file: a PNG if a PNG was cropped on a phone, and otherwise a JPEG. To tell them apart, check whether
 * `uri` ends with ".png".
 */
export interface CroppedPicture {
  uri: string
  width: number
  height: number
}
