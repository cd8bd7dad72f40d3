import { LocationLevelType } from './LocationLevelType'

/** Keys of the levels in a location object, from the state down to the building. */
export const STATE_LEVEL_PROP = LocationLevelType.Level1
export const CITY_LEVEL_PROP = LocationLevelType.Level2
export const TOWNSHIP_LEVEL_PROP = LocationLevelType.Level3
export const ADDRESS_LEVEL_PROP = LocationLevelType.Level4
export const BUILDING_LEVEL_PROP = LocationLevelType.Level5

/** Levels in the hierarchy of places, from 1 for a state to 5 for a building. */
export const STATE_LEVEL = 1
export const CITY_LEVEL = 2
export const TOWNSHIP_LEVEL = 3
export const BUILDING_LEVEL = 5
