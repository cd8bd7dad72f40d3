import {
  OBJECT_TYPE_INCLUSION_COMMERCIAL,
  OBJECT_TYPE_INCLUSION_RESIDENTIAL,
  PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL,
  PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL,
  PropertyGroupTypeConst
} from '../constants/searchOptions'

/** Returns the search parameters that limit suggestions to homes or to commercial property. */
export function getSearchOptionsRelativeData(propertyGroup: string | undefined) {
  switch (propertyGroup) {
    case PropertyGroupTypeConst.Residential:
      return {
        objectType: OBJECT_TYPE_INCLUSION_RESIDENTIAL,
        'propertyTypeGroup!': PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL
      }
    case PropertyGroupTypeConst.Commercial:
      return {
        objectType: OBJECT_TYPE_INCLUSION_COMMERCIAL,
        'propertyTypeGroup!': PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL
      }
    default:
      return null
  }
}

interface Place {
  code: string
  description: string
}

/** Splits a suggestion such as "area, district, state" into its state, district and areas. */
export function getStateDataFromAutoSuggestionItem({
  objectId,
  displayText
}: {
  objectId: string
  displayText: string
}): { state: Place; district?: Place; areas: Place[] } {
  const codes = objectId.split(', ')
  const descriptions = displayText.split(', ')
  const placeAt = (index: number): Place => ({ code: codes.at(index) ?? '', description: descriptions.at(index) ?? '' })
  return {
    state: placeAt(-1),
    district: codes.length > 1 ? placeAt(-2) : undefined,
    areas: codes.slice(0, -2).map((_, index) => placeAt(index))
  }
}
