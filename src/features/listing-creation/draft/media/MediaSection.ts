/** The sections of a listing's gallery. */
export const MediaSection = {
  Photo: 'Photo',
  Video: 'Video',
  VirtualTour: 'Virtual-Tour',
  FloorPlan: 'Floorplan'
} as const
export type MediaSection = (typeof MediaSection)[keyof typeof MediaSection]

export const MediaStatus = { Active: 'ACT', Suspended: 'SUSP' } as const
export type MediaStatus = (typeof MediaStatus)[keyof typeof MediaStatus]
