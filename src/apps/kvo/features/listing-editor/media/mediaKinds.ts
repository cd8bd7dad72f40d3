import {
  FLOORPLANS_UPLOAD_LIMIT,
  MediaClass,
  MediaType,
  PHOTO_UPLOAD_LIMIT,
  VIDEO_UPLOAD_LIMIT,
  VIRTUALTOUR_UPLOAD_LIMIT
} from '../../../base/constants/media'

/** The kinds of media that an agent can add to a listing. */
export const mediaKinds = {
  [MediaClass.UploadedPhoto]: { queue: 'photosForUpload', mediaType: MediaType.Image, limit: PHOTO_UPLOAD_LIMIT },
  [MediaClass.UploadedFloorPlan]: {
    queue: 'floorplansForUpload',
    mediaType: MediaType.Image,
    limit: FLOORPLANS_UPLOAD_LIMIT
  },
  [MediaClass.UploadedMovie]: { queue: 'videosForUpload', mediaType: MediaType.Movie, limit: VIDEO_UPLOAD_LIMIT },
  [MediaClass.UploadedTour]: {
    queue: 'virtualToursForUpload',
    mediaType: MediaType.Vtour,
    limit: VIRTUALTOUR_UPLOAD_LIMIT
  }
} as const

export type UploadedClass = keyof typeof mediaKinds

export const isUploaded = (mediaClass: MediaClass): mediaClass is UploadedClass => mediaClass in mediaKinds
