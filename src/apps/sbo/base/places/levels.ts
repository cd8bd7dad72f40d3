import { LocationLevelType } from './LocationLevelType'

/** Property names of the levels in places and locations. */
export const STATE_LEVEL_PROP = LocationLevelType.Level1
export const CITY_LEVEL_PROP = LocationLevelType.Level2
export const TOWNSHIP_LEVEL_PROP = LocationLevelType.Level3
export const ADDRESS_LEVEL_PROP = LocationLevelType.Level4
export const BUILDING_LEVEL_PROP = LocationLevelType.Level5

/** Levels that a search returns. */
export const STATE_LEVEL = 1
export const CITY_LEVEL = 2
export const TOWNSHIP_LEVEL = 3
export const BUILDING_LEVEL = 5
