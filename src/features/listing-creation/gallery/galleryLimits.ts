import { type BuildProfile, BuildProfile as Profile } from '@platform/BuildProfile'

/** How much a listing's gallery takes, and how many active photos it needs. */
export interface GalleryLimits {
  maxUnitPhotos: number
  minUnitPhotos: number
  maxUnitVideos: number
  maxUnitVirtualTours: number
  maxUnitFloorplans: number
}

export interface PhotographedProperty {
  propertySubTypeCode?: string | null
  isAuction: boolean
}

export const defaultGalleryLimits: GalleryLimits = {
  maxUnitPhotos: 40,
  minUnitPhotos: 3,
  maxUnitVideos: 10,
  maxUnitVirtualTours: 20,
  maxUnitFloorplans: 5
}

const land = ['BLAND', 'RLAND', 'ILAND', 'ALAND', 'CLAND']

export function galleryLimits(
  profile: BuildProfile,
  { propertySubTypeCode, isAuction }: PhotographedProperty
): GalleryLimits {
  if (profile === Profile.Singapore) return defaultGalleryLimits
  if (profile === Profile.Thailand) {
    return { ...defaultGalleryLimits, maxUnitPhotos: 50, minUnitPhotos: 1, maxUnitVideos: 20 }
  }
  const hasLittleToShow = isAuction || land.includes(propertySubTypeCode ?? '')
  return { ...defaultGalleryLimits, minUnitPhotos: hasLittleToShow ? 1 : 5 }
}
