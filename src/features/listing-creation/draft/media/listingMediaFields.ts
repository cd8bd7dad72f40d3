import type { ImageItem, VideoItem } from '@core/database/draftMedia'
import type { Listing } from '@service/wrapper-listings/Listing'
import { mapMediaImages, mapMediaVideos } from './mapMedia'

/** The media of a listing as its draft keeps them. Where the listing has no cover, the draft keeps its own. */
export function listingMediaFields({ cover, media }: Pick<Listing, 'cover'> & Partial<Pick<Listing, 'media'>>) {
  return {
    mediaListing: numbered(mapMediaImages(media?.listingImages ?? [])),
    mediaListingFloorplans: numbered(mapMediaImages(media?.listingFloorPlans ?? [])),
    mediaListingVideos: numbered(mapMediaVideos(media?.listingVideos ?? [])),
    mediaListingVirtualTours: numbered(mapMediaVideos(media?.listingVirtualTours ?? [])),
    mediaProperty: mapMediaImages(media?.project ?? []),
    mediaPropertyFloorplans: mapMediaImages(media?.projectFloorPlans ?? []),
    mediaListingSiteplans: mapMediaImages(media?.listingSitePlans ?? []),
    mediaExcluded: media?.excludedProjectPhotos ?? [],
    mediaIncluded: media?.includedProjectFloorPlans ?? [],
    ...(cover && { mediaCover: { ...cover } })
  }
}

/** In their order, counted from 1. */
export const numbered = <T extends ImageItem | VideoItem>(items: readonly T[]): T[] =>
  [...items].sort((a, b) => a.sortOrder - b.sortOrder).map((item, index) => ({ ...item, sortOrder: index + 1 }))

/** The photos in another order. Those that it does not name come last. */
export function inOrderOf(order: readonly ImageItem[], photos: readonly ImageItem[]): ImageItem[] {
  const places = new Map(order.map(({ id }, index) => [String(id), index]))
  const place = ({ id, sortOrder }: ImageItem) => places.get(String(id)) ?? order.length + sortOrder
  return numbered(photos.map(photo => ({ ...photo, sortOrder: place(photo) })))
}
