import { BuildProfile } from '@platform/build/BuildProfile'
import { landSubTypes } from '../draft/locationConstants'

/** How many media a listing can have, and how many active photos it needs. */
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

export function galleryLimits(
  profile: BuildProfile,
  { propertySubTypeCode, isAuction }: PhotographedProperty
): GalleryLimits {
  if (profile === BuildProfile.Singapore) return defaultGalleryLimits
  if (profile === BuildProfile.Thailand) {
    return { ...defaultGalleryLimits, maxUnitPhotos: 50, minUnitPhotos: 1, maxUnitVideos: 20 }
  }
  const hasLittleToShow = isAuction || landSubTypes.includes(propertySubTypeCode ?? '')
  return { ...defaultGalleryLimits, minUnitPhotos: hasLittleToShow ? 1 : 5 }
}
