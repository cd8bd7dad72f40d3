import { File } from 'expo-file-system'
import type { LocalFile } from './LocalFile'

/** The file as a part of a form. It is read when the form is sent. */
export async function filePart({ uri, name, type }: LocalFile): Promise<Blob> {
  // `XMLHttpRequest` hands these over to the phone, which reads the address itself.
  const part = { uri, name, type }
  // `fetch` asks for this. A function cannot be handed over, so it is no plain field.
  Object.defineProperty(part, 'bytes', { value: async () => new Uint8Array(await new File(uri).arrayBuffer()) })
  return part as unknown as Blob
}
