import type { PlaceLevel } from '../../../../stores/places/SuggestedPlace'
import type { EditedListing, EditedLocation } from '../../listing/EditedListing'

export interface Parent extends PlaceLevel {
  /** Level in the hierarchy of places, such as "level2". */
  level?: string
}

const levelsFromSmallest = ['level3', 'level2', 'level1'] as const

const deepest = (location?: EditedLocation | null) => levelsFromSmallest.find(level => location?.[level]?.nanoId)

/** Returns query variables that limit a place search to `parent`. Defaults to the listing's most specific place. */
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

/** Returns whether the listing has a building field. Commercial listings have one for the commercial lot instead. */
export const isShowPropertyField = (listing?: Pick<EditedListing, 'propertyCategoryType'> | null): boolean =>
  !listing?.propertyCategoryType?.code || listing.propertyCategoryType.code === 1
