import type { LocalFile } from './LocalFile'

type FileUri = Pick<LocalFile, 'uri'>

/** In ms. The browser may still be reading a file that it was just told to download. */
const gracePeriod = 60_000

export async function readFile({ uri }: FileUri): Promise<Uint8Array> {
  const response = await fetch(uri)
  if (!response.ok) throw new Error('The file cannot be read')
  return new Uint8Array(await response.arrayBuffer())
}

export const fileSize = async (file: FileUri): Promise<number> => (await readFile(file)).byteLength

export async function removeFile({ uri }: FileUri): Promise<void> {
  setTimeout(() => URL.revokeObjectURL(uri), gracePeriod)
}

/** Nothing to check: browsers keep new pictures in memory, so they are never truncated. */
export const checkPicture = async (_: FileUri): Promise<void> => {}
