import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import type { CroppedPicture, PixelRectangle } from './CroppedPicture'
import { savePicture } from './savePicture'

/** As `cropPicture` counts its pixels: Android's own answer is that of a smaller copy. */
export async function pictureSize(uri: string): Promise<{ width: number; height: number }> {
  const context = ImageManipulator.manipulate(uri)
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
