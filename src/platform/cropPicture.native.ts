import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator'
import { savePicture } from './savePicture'

/** The compiler reads the package's types for browsers, which lack this. */
const { manipulate } = ImageManipulator as unknown as { manipulate: (uri: string) => ImageManipulatorContext }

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

/** As `cropPicture` counts its pixels: Android's own answer is that of a smaller copy. */
export async function pictureSize(uri: string): Promise<{ width: number; height: number }> {
  const context = manipulate(uri)
  const picture = await context.renderAsync()
  const { width, height } = picture
  context.release()
  picture.release()
  return { width, height }
}

/** Cuts a rectangle out of a local picture, at its full resolution. Without one, the whole picture is stored anew. */
export async function cropPicture(uri: string, rectangle?: PixelRectangle): Promise<CroppedPicture> {
  // As a JPEG, what is transparent would be black.
  const format = /\.png$/i.test(uri) ? SaveFormat.PNG : SaveFormat.JPEG
  const cut = await savePicture(uri, rectangle ? [{ crop: rectangle }] : [], format)
  return { uri: cut.uri, width: cut.width, height: cut.height }
}
