import { within } from '@core/network/exchange'
import type { LocalFile } from '@platform/LocalFile'
import { readBytes } from '@platform/readBody'
import { storeFile } from '@platform/shareFile'

/** MP4 files say "ftyp" after their first four bytes. */
const isFilm = (content: Uint8Array) => String.fromCharCode(...content.subarray(4, 8)) === 'ftyp'

/** Stores the film that is at the address. Error pages are none, with whatever status they come. */
export async function fetchVideo(address: string, name: string): Promise<LocalFile> {
  const response = await within(30_000, fetch(address))
  const content = response.ok ? await within(180_000, readBytes(response)) : undefined
  if (!content || !isFilm(content)) throw new Error('There is no film at this address')
  return storeFile({ name: `${name}.mp4`, type: 'video/mp4', content })
}
