import { MediaClass, MediaStatusCodes } from '../../../base/constants/media'
import type { MediaRecord } from '../record/ListingRecord'
import type { QueueEntry } from './QueueEntry'

/** A medium of the listing, or one that is on its way there. */
export type Displayed = MediaRecord | QueueEntry

export const isStored = (item: Displayed | undefined): item is MediaRecord => typeof item?.id === 'number'

/** How many items count against what a listing can hold. */
export const getCurrentlyUploaded = (
  displayedData: readonly Displayed[],
  mediaProperty: readonly MediaRecord[] = []
): number =>
  displayedData.filter(
    item =>
      !isStored(item) || (item.statusCode !== MediaStatusCodes.Conf && !mediaProperty.some(({ id }) => id === item.id))
  ).length

const inOrder = [
  MediaClass.UploadedMovie,
  MediaClass.UploadedPhoto,
  MediaClass.UploadedFloorPlan,
  MediaClass.UploadedTour,
  MediaClass.Pphotos,
  MediaClass.Aphotos
]

/** The class that the address of a picture names. */
export const mediaClassIn = (address = ''): MediaClass | undefined => inOrder.find(code => address.includes(code))
