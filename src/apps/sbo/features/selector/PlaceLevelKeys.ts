/** The members of a place that name its building, and the larger places around it. */
export const PlaceLevelKeys = {
  BUILDING_LEVEL: 'level5',
  TOWNSHIP_LEVEL: 'level3',
  DISTRICT_LEVEL: 'level2',
  AREA_LEVEL: 'level1'
} as const
