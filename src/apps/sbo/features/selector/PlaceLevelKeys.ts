/** Keys of a place's levels, from the building to the state. */
export const PlaceLevelKeys = {
  BUILDING_LEVEL: 'level5',
  TOWNSHIP_LEVEL: 'level3',
  DISTRICT_LEVEL: 'level2',
  AREA_LEVEL: 'level1'
} as const
