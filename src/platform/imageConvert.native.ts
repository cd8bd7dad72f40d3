import { SaveFormat } from 'expo-image-manipulator'
import type { LocalFile } from './LocalFile'
import { savePicture } from './savePicture'

/** A photo in the one format that every service takes. Phones store theirs in others, too. */
export async function imageConvert({ uri, name }: LocalFile): Promise<LocalFile> {
  const converted = await savePicture(uri, [], SaveFormat.JPEG)
  return { uri: converted.uri, name: `${name.replace(/\.\w+$/, '')}.jpg`, type: 'image/jpeg' }
}
