/** Option for a township that isn't listed, which the agent then enters by hand. */
export const TOWNSHIP_VALUE_OTHER = { id: 'other', name: 'Other', label: 'Other', value: 'other' } as const

/** Property sub-types for land without a building. */
export const landSubTypes: readonly string[] = ['BLAND', 'RLAND', 'CLAND', 'ALAND', 'ILAND']

/** Latitude and longitude span of the location map, in degrees. */
export const zoom = 0.009

export const mapZoomLevel = { MIN: 6, MAX: 22 } as const

/** Centre of the map before a location is known, by country. */
export const defaultLocation = {
  sg: { latitude: 1.27, longitude: 103.85 },
  my: { latitude: 4, longitude: 102 },
  th: { latitude: 15.87, longitude: 100.99 }
} as const

/** Maps the project service's codes for property titles (individual, strata, master) to the codes in drafts. */
export const titleCodeMap: Readonly<Record<number, string>> = { 1: 'I', 2: 'S', 3: 'M' }
export const LAND_TITLE_TYPE_MAPPING: Readonly<Record<number, string>> = { 1: 'R', 2: 'C', 3: 'I', 4: 'A' }

export const KEYBOARD_AVOIDING_BEHAVIOUR = undefined
export const KEYBOARD_OFFSET = 0
