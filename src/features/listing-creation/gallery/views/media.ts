import type { GalleryMediaItem } from './types'

/** Returns whether a media item is a video or a virtual tour. All other media are images. */
export const isMediaVideo = ({ file, embed_html }: Pick<GalleryMediaItem, 'file' | 'embed_html'>) =>
  !!file || !!embed_html

export const getIsMediaPickedFromLibrary = (mediaId: number, list: readonly Pick<GalleryMediaItem, 'id'>[]) =>
  list.some(({ id }) => id === mediaId)

const tiktokAddresses = [
  /https?:\/\/www\.tiktok\.com\/@[^/]+\/video\/(\d+)/,
  /https?:\/\/www\.tiktok\.com\/player\/v1\/(\d+)/,
  /https?:\/\/www\.tiktok\.com\/embed\/v3\/(\d+)/
]

/** Returns the ID of the video in a URL or an embed code. */
export function extractTiktokVideoId(text: string): string | null {
  for (const address of tiktokAddresses) {
    const id = address.exec(text)?.[1]
    if (id) return id
  }
  return null
}
