import { type Action, type ImageResult, manipulateAsync, type SaveFormat } from 'expo-image-manipulator'
import { checkPicture } from '../files/localFiles'

/** Saves a copy of a picture with these changes. */
export async function savePicture(uri: string, changes: Action[], format: SaveFormat): Promise<ImageResult> {
  const saved = await manipulateAsync(uri, changes, { format, compress: 0.9 })
  await checkPicture(saved)
  return saved
}
