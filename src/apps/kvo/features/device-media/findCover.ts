import type { MediaKind } from '@platform/photos/PhoneLibrary'
import { photoAlbums } from '@platform/photos/photoAlbums'
import { Logger, LogLevel } from '../../base/logging/Logger'
import { UNSUPPORTED_TYPES } from './constants'
import { type GalleryItem, mapAndroidAsset } from './GalleryItem'

const MANY_ATTEMPTS = 10

const log = (text: string, details: object) =>
  Logger.log(LogLevel.Debug, 'Album cover photo fetch', text, details, text)

/** Finds the newest displayable item of an album or, without an album, of the whole library. */
export async function findCover(assetType: MediaKind, album?: string): Promise<GalleryItem | undefined> {
  let after: string | undefined
  for (let attempts = 0; ; attempts += 1) {
    const query = { first: 1, after, assetType, album }
    const { edges, page_info } = await photoAlbums.fetchPhotos(query)
    if (attempts >= MANY_ATTEMPTS) log('attempts limit reached', { ...query, attempts })
    const item = mapAndroidAsset(edges)
    if (!item) return undefined
    const format = item.format?.trim()
    if (format && !UNSUPPORTED_TYPES.includes(format)) return item
    log('photo is not supported', { ...query, attempts, item })
    if (!page_info.has_next_page || !page_info.end_cursor) return undefined
    after = page_info.end_cursor
  }
}

/** Resolves to null after a timeout. A later result is ignored. */
export function nullIfTimeout<T>(pending: Promise<T>, milliseconds: number): Promise<T | null> {
  let timer: ReturnType<typeof setTimeout>
  const timeout = new Promise<null>(resolve => {
    timer = setTimeout(() => resolve(null), milliseconds)
  })
  return Promise.race([pending, timeout]).finally(() => clearTimeout(timer))
}
