import { type LocalizedText, localize } from '../../base/formats/localize'
import { BUILDING_LEVEL, CITY_LEVEL, STATE_LEVEL, TOWNSHIP_LEVEL } from '../../base/places/levels'
import type { PlaceLevel, SuggestedPlace } from './SuggestedPlace'

export interface CodedText {
  code?: number | null
  description?: string | null
}

/** A place with all details that are copied to a listing. */
export interface Place extends SuggestedPlace {
  latitude?: number | null
  longitude?: number | null
  postCode?: string | number | null
  buildingFacilities?: CodedText[] | null
  propertyGroupType?: CodedText | null
  propertyCategoryType?: CodedText | null
  /** The street. It can't be selected as a place. */
  level4?: { text?: LocalizedText | null } | null
}

export interface Suggestion extends Place {
  /** From 1 for a state to 5 for a building. */
  level: number
}

const isThere = (level?: PlaceLevel | null) => Boolean(level?.nanoId || localize(level?.text))

export const isBuildingLevel = ({ level5 }: Place): boolean => isThere(level5)
export const isTownshipLevel = ({ level3 }: Place): boolean => isThere(level3)
export const isCityLevel = ({ level2 }: Place): boolean => isThere(level2)
export const isStateLevel = ({ level1 }: Place): boolean => isThere(level1)

const tests = [
  [BUILDING_LEVEL, isBuildingLevel],
  [TOWNSHIP_LEVEL, isTownshipLevel],
  [CITY_LEVEL, isCityLevel],
  [STATE_LEVEL, isStateLevel]
] as const

/** Returns the most specific level of a place. */
export const levelOf = (place: Place): number | undefined => tests.find(([, test]) => test(place))?.[0]
