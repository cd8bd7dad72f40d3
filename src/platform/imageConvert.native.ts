import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import type { LocalFile } from './LocalFile'

/** A photo in the one format that every service takes. Phones store theirs in others, too. */
export async function imageConvert({ uri, name }: LocalFile): Promise<LocalFile> {
  const context = ImageManipulator.manipulate(uri)
  const image = await context.renderAsync()
  try {
    const converted = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })
    return { uri: converted.uri, name: `${name.replace(/\.\w+$/, '')}.jpg`, type: 'image/jpeg' }
  } finally {
    image.release()
    context.release()
  }
}
