import { File } from 'expo-file-system'
import { Platform } from 'react-native'
import type { LocalFile } from './LocalFile'

type FileUri = Pick<LocalFile, 'uri'>

export const readFile = async ({ uri }: FileUri): Promise<Uint8Array> =>
  new Uint8Array(await new File(uri).arrayBuffer())

/** Resolves to the size in bytes, or 0 if it is unknown. */
export const fileSize = async ({ uri }: FileUri): Promise<number> => new File(uri).size ?? 0

/** Deletes a file that the app has stored itself. */
export async function removeFile({ uri }: FileUri): Promise<void> {
  const file = new File(uri)
  if (file.exists) file.delete()
}

/** The last bytes of a complete JPEG and PNG. */
const endMarkers = [
  [0xff, 0xd9],
  [0xae, 0x42, 0x60, 0x82]
]

/** Throws if a new picture wasn't stored completely. A full Android phone truncates files without an error. */
export async function checkPicture(picture: FileUri): Promise<void> {
  if (Platform.OS !== 'android') return
  const handle = new File(picture.uri).open()
  handle.offset = Math.max(0, (handle.size ?? 0) - 4)
  const last = handle.readBytes(4)
  handle.close()
  if (endMarkers.some(end => end.every((byte, index) => last[last.length - end.length + index] === byte))) return
  await removeFile(picture)
  throw new Error('The phone has no room for the picture')
}
