import type { LocalFile } from '@platform/files/LocalFile'
import { photoAlbums } from '@platform/photos/photoAlbums'
import type { GalleryItem } from './GalleryItem'

/** Fetches an item's file for an upload. */
export async function fetchFile({ path, name, type }: GalleryItem): Promise<LocalFile> {
  const uri = await photoAlbums.fetchFile(path)
  return { uri, name: name ?? decodeURIComponent(uri.slice(uri.lastIndexOf('/') + 1)), type }
}
