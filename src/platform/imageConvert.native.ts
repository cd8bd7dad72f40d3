import { manipulateAsync, SaveFormat } from 'expo-image-manipulator'
import type { LocalFile } from './LocalFile'

/** A photo in the one format that every service takes. Phones store theirs in others, too. */
export async function imageConvert({ uri, name }: LocalFile): Promise<LocalFile> {
  const converted = await manipulateAsync(uri, [], { format: SaveFormat.JPEG, compress: 0.9 })
  return { uri: converted.uri, name: `${name.replace(/\.\w+$/, '')}.jpg`, type: 'image/jpeg' }
}
