import { File } from 'expo-file-system'
import type { LocalFile } from './LocalFile'

/** Returns the file as a part of a form. Its content is read when the form is sent. */
export async function filePart({ uri, name, type }: LocalFile): Promise<Blob> {
  // `XMLHttpRequest` passes this object to native code, which reads the file itself.
  const part = { uri, name, type }
  // `fetch` calls `bytes`. The property isn't enumerable, because functions can't be passed to native code.
  Object.defineProperty(part, 'bytes', { value: async () => new Uint8Array(await new File(uri).arrayBuffer()) })
  return part as unknown as Blob
}
