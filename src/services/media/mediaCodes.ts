import { ListingStatus } from '../dorvelle-api/ListingStatus'

export const Countries = { Sg: 'sg' } as const

export const ListingStatusCodes = { Active: ListingStatus.Active } as const

export const StatusCodes = { Act: ListingStatus.Active } as const

export const MediaTypes = {
  Image: 'IMAGE',
  Document: 'DOCU',
  Movie: 'MOVIE',
  Vtour: 'VTOUR',
  /** Videos have either this type or "MOVIE". */
  Video: 'Video',
  Pdf: 'PDF'
} as const

export const MediaClasses = {
  Appho: 'APPHO',
  Appdf: 'APPDF',
  Elogo: 'ELOGO',
  /** Cover photos of agents. */
  Abgph: 'ABGPH',
  /** Cover videos of agents. */
  Abvid: 'ABVID'
} as const
