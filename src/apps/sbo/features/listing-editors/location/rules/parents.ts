import type { PlaceLevel } from '../../../../stores/places/SuggestedPlace'
import type { EditedListing, EditedLocation } from '../../listing/EditedListing'

export interface Parent extends PlaceLevel {
  /** Property name of the level, such as "level2". */
  level?: string
}

const levelsFromSmallest = ['level3', 'level2', 'level1'] as const

const deepest = (location?: EditedLocation | null) => levelsFromSmallest.find(level => location?.[level]?.nanoId)

/** Returns the place in which to search for another one. */
export function getExistingParent({
  listingLocation,
  parent
}: {
  listingLocation?: EditedLocation | null
  parent?: Parent | null
}) {
  const level = deepest(listingLocation)
  return {
    parentLevel: parent?.level || level || '',
    parentNanoId: parent?.nanoId || (level && listingLocation?.[level]?.nanoId) || ''
  }
}

/** Returns the place in which to search for the building of a saved listing. */
export function getPropertyFieldParent(location?: EditedLocation | null): Parent | null {
  const level = deepest(location)
  return level ? { ...location?.[level], level } : null
}

/** Commercial listings have a lot instead of a building. */
export const isShowPropertyField = (listing?: Pick<EditedListing, 'propertyCategoryType'> | null): boolean =>
  !listing?.propertyCategoryType?.code || listing.propertyCategoryType.code === 1
