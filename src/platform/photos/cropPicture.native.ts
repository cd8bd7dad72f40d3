import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import type { CroppedPicture, PixelRectangle } from './CroppedPicture'
import { savePicture } from './savePicture'

/** Resolves to a picture's size at full resolution. Android's own functions return the size of a scaled-down copy. */
export async function pictureSize(uri: string): Promise<{ width: number; height: number }> {
  const context = ImageManipulator.manipulate(uri)
  const picture = await context.renderAsync()
  const { width, height } = picture
  context.release()
  picture.release()
  return { width, height }
}

/** Crops a local picture at full resolution. Without a rectangle, it saves a copy of the whole picture. */
export async function cropPicture(uri: string, rectangle?: PixelRectangle): Promise<CroppedPicture> {
  // JPEG turns transparent areas black.
  const format = /\.png$/i.test(uri) ? SaveFormat.PNG : SaveFormat.JPEG
  const cropped = await savePicture(uri, rectangle ? [{ crop: rectangle }] : [], format)
  return { uri: cropped.uri, width: cropped.width, height: cropped.height }
}
