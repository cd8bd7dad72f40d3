import { SaveFormat } from 'expo-image-manipulator'
import type { LocalFile } from '../files/LocalFile'
import { savePicture } from './savePicture'

/** Converts a photo to JPEG, the only format that every service accepts. */
export async function imageConvert({ uri, name }: LocalFile): Promise<LocalFile> {
  const converted = await savePicture(uri, [], SaveFormat.JPEG)
  return { uri: converted.uri, name: `${name.replace(/\.\w+$/, '')}.jpg`, type: 'image/jpeg' }
}
