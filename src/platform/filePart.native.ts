import { File } from 'expo-file-system'
import type { LocalFile } from './LocalFile'

/** The file as a part of a form. It is read when the form is sent. */
export async function filePart({ uri, name, type }: LocalFile): Promise<Blob> {
  // Of a part that is no blob, the phone's `fetch` asks for these three alone.
  const part = { name, type, bytes: async () => new Uint8Array(await new File(uri).arrayBuffer()) }
  return part as unknown as Blob
}
