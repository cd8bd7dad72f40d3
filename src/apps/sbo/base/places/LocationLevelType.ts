/** Levels of a location, from the state down to the building. A listing's location has a property for each level. */
export const LocationLevelType = {
  Level1: 'level1',
  Level2: 'level2',
  Level3: 'level3',
  Level4: 'level4',
  Level5: 'level5'
} as const
