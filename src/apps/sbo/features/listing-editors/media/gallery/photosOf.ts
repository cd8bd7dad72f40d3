import type { GalleryPhoto } from '../../../../stores/listing-creation/ListingMedia'
import type { Gallery } from './GALLERY_PHOTO_QUERY'

export interface LibraryPhoto extends Omit<GalleryPhoto, 'id'> {
  sourceCode?: number | null
  isAuctionImage?: boolean
}

/** Returns a photo's size, assuming an aspect ratio of 3:2. */
const sizeOf = (width: number) => ({ width, height: width / 1.5 })

/** Returns the photos of a response. Photos from auction listings come first. */
export function photosOf({ data, variables, vennickUrls }: Gallery): LibraryPhoto[] {
  const auctions = (vennickUrls ?? []).map(({ url, width, imageSourceCode }) => ({
    ...sizeOf(width),
    path: url,
    sourceCode: imageSourceCode,
    isAuctionImage: true
  }))
  const size = variables?.size?.[2]
  if (!size) return auctions
  const others = (data ?? []).map(({ templateUrl, imageSourceCode }) => ({
    ...sizeOf(size),
    path: templateUrl.replace('{size}', String(size)),
    sourceCode: imageSourceCode
  }))
  return [...auctions, ...others]
}
