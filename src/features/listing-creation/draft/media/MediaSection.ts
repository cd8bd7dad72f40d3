export const MediaSection = {
  Photo: 'Photo',
  Video: 'Video',
  VirtualTour: 'Virtual-Tour',
  FloorPlan: 'Floorplan'
} as const
export type MediaSection = (typeof MediaSection)[keyof typeof MediaSection]

/** Name of the draft field that contains each section's media. */
export const mediaFieldOf = {
  [MediaSection.Photo]: 'mediaListing',
  [MediaSection.Video]: 'mediaListingVideos',
  [MediaSection.VirtualTour]: 'mediaListingVirtualTours',
  [MediaSection.FloorPlan]: 'mediaListingFloorplans'
} as const

export const MediaStatus = { Active: 'ACT', Suspended: 'SUSP' } as const
export type MediaStatus = (typeof MediaStatus)[keyof typeof MediaStatus]
