import { selectByMarket } from './build'

export const MediaClass = {
  UploadedPhoto: 'UPHO',
  UploadedMovie: 'UMOV',
  UploadedFloorPlan: 'UFLOO',
  UploadedTour: 'UTOUR',
  Pphotos: 'PPHO',
  Aphotos: 'APHO'
} as const
export type MediaClass = (typeof MediaClass)[keyof typeof MediaClass]

export const MediaType = { Image: 'IMAGE', Movie: 'MOVIE', Vtour: 'VTOUR' } as const

export const MediaStatusCodes = { Act: 'ACT', Conf: 'CONF', Conv: 'CONV', Susp: 'SUSP' } as const

/** Limits per listing, separately for photos, videos, floor plans and virtual tours. */
export const PHOTO_UPLOAD_LIMIT = selectByMarket({ sg: 20, my: 40, th: 50 })
export const VIDEO_UPLOAD_LIMIT = selectByMarket({ sg: 10, my: 10, th: 20 })
export const FLOORPLANS_UPLOAD_LIMIT = selectByMarket({ sg: 5, my: 5, th: 5 })
export const VIRTUALTOUR_UPLOAD_LIMIT = selectByMarket({ sg: 20, my: 20, th: 20 })
