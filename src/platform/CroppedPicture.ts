/** In pixels of the picture. */
export interface PixelRectangle {
  originX: number
  originY: number
  width: number
  height: number
}

/**
 * Cropped image file: a PNG if a PNG was cropped on a phone, and otherwise a JPEG. Only the URI of a PNG ends with
 * ".png".
 */
export interface CroppedPicture {
  uri: string
  width: number
  height: number
}
