import { withTimeout } from '@core/network/exchange'
import type { LocalFile } from '@platform/files/LocalFile'
import { storeFile } from '@platform/files/shareFile'
import { readBytes } from '@platform/network/readBody'

/** MP4 files have "ftyp" after their first four bytes. */
const isMp4 = (content: Uint8Array) => String.fromCharCode(...content.subarray(4, 8)) === 'ftyp'

/** Downloads the video at a URL. Rejects anything else, even an error page with status 200. */
export async function fetchVideo(url: string, name: string): Promise<LocalFile> {
  const response = await withTimeout(30_000, fetch(url))
  const content = response.ok ? await withTimeout(180_000, readBytes(response)) : undefined
  if (!content || !isMp4(content)) throw new Error('The response is not an MP4 video')
  return storeFile({ name: `${name}.mp4`, type: 'video/mp4', content })
}
