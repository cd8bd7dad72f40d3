import { manipulateAsync, SaveFormat } from 'expo-image-manipulator'

/** In pixels of the picture. */
export interface PixelRectangle {
  originX: number
  originY: number
  width: number
  height: number
}

/** A JPEG file that the app has stored. */
export interface CroppedPicture {
  uri: string
  width: number
  height: number
}

/** Cuts a rectangle out of a local picture, at its full resolution. Without one, the whole picture becomes a JPEG. */
export async function cropPicture(uri: string, rectangle?: PixelRectangle): Promise<CroppedPicture> {
  const cut = await manipulateAsync(uri, rectangle ? [{ crop: rectangle }] : [], {
    format: SaveFormat.JPEG,
    compress: 0.9
  })
  return { uri: cut.uri, width: cut.width, height: cut.height }
}
