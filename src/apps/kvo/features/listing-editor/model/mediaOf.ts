import { MediaClass } from '../../../base/constants/media'
import type { ListingMediaRecord, ListingRecord } from '../record/ListingRecord'

const names = {
  [MediaClass.UploadedPhoto]: 'listing',
  [MediaClass.UploadedFloorPlan]: 'listingFloorplans',
  [MediaClass.UploadedMovie]: 'listingVideos',
  [MediaClass.UploadedTour]: 'listingVirtualTours'
} as const
export type MediaList = (typeof names)[keyof typeof names]

/** Returns the name of the property in `listing.media` that holds the media of the given class. */
export function getMediaFieldName(mediaClass: keyof typeof names): MediaList
export function getMediaFieldName(mediaClass: MediaClass): MediaList | undefined
export function getMediaFieldName(mediaClass: MediaClass): MediaList | undefined {
  return (names as Partial<Record<MediaClass, MediaList>>)[mediaClass]
}

export const withMedia = (listing: ListingRecord, media: Partial<ListingMediaRecord>): ListingRecord => ({
  ...listing,
  media: { ...listing.media, ...media }
})

/** Swaps the positions of two items. Returns only the list that contains them, in its new order. */
export function swapMedia(media: ListingMediaRecord, mediaId: number, replacingId: number): ListingMediaRecord {
  for (const name of Object.values(names)) {
    const list = media[name] ?? []
    const medium = list.find(({ id }) => id === mediaId)
    const replaced = list.find(({ id }) => id === replacingId)
    if (!medium || !replaced) continue
    const swapped = list.map(each => (each === medium ? replaced : each === replaced ? medium : each))
    return { [name]: swapped.map((each, index) => ({ ...each, sortOrder: index + 1 })) }
  }
  return {}
}
