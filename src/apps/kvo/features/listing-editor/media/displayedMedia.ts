import { MediaClass, MediaStatusCodes } from '../../../base/constants/media'
import type { MediaRecord } from '../record/ListingRecord'
import type { QueueEntry } from './QueueEntry'

/** A media item of the listing, or one that is still being uploaded. */
export type Displayed = MediaRecord | QueueEntry

export const isStored = (item: Displayed | undefined): item is MediaRecord => typeof item?.id === 'number'

/** Returns how many of the displayed media count towards the listing's upload limit. */
export const getCurrentlyUploaded = (
  displayedData: readonly Displayed[],
  mediaProperty: readonly MediaRecord[] = []
): number =>
  displayedData.filter(
    item =>
      !isStored(item) || (item.statusCode !== MediaStatusCodes.Conf && !mediaProperty.some(({ id }) => id === item.id))
  ).length

const searchOrder = [
  MediaClass.UploadedMovie,
  MediaClass.UploadedPhoto,
  MediaClass.UploadedFloorPlan,
  MediaClass.UploadedTour,
  MediaClass.Pphotos,
  MediaClass.Aphotos
]

/** Returns the media class (such as photo or floor plan) whose code is part of an image's URL. */
export const mediaClassIn = (address = ''): MediaClass | undefined => searchOrder.find(code => address.includes(code))
