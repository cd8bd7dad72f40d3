import { File } from 'expo-file-system'
import type { LocalFile } from './LocalFile'

type Address = Pick<LocalFile, 'uri'>

export const readFile = async ({ uri }: Address): Promise<Uint8Array> =>
  new Uint8Array(await new File(uri).arrayBuffer())

/** In bytes; 0 when nobody knows. */
export const fileSize = async ({ uri }: Address): Promise<number> =>
  // The compiler reads the package's types for browsers, which lack this.
  (new File(uri) as File & { size: number | null }).size ?? 0

/** Removes a file that the app has stored itself. */
export async function removeFile({ uri }: Address): Promise<void> {
  // The compiler reads the package's types for browsers, which lack this.
  const file = new File(uri) as File & { exists: boolean; delete(): void }
  if (file.exists) file.delete()
}
