/** In pixels of the picture. */
export interface PixelRectangle {
  originX: number
  originY: number
  width: number
  height: number
}

/** A file that the app has stored: a PNG, as its address says, when a PNG was cropped on a phone, and else a JPEG. */
export interface CroppedPicture {
  uri: string
  width: number
  height: number
}
