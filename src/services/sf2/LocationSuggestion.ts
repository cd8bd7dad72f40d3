import type { SearchResponse, Suggestion } from './AutocompleteApi'

export const SuggestionObjectType = {
  Region: 'REGION',
  District: 'DISTRICT',
  HdbEstate: 'HDB_ESTATE',
  Neighborhood: 'NEIGHBORHOOD',
  SubNeighborhood: 'SUB_NEIGHBORHOOD',
  MrtStation: 'MRT_STATION',
  School: 'SCHOOL',
  Street: 'STREET',
  Property: 'PROPERTY'
} as const

/** A place or project that is suggested while the agent types. */
export interface LocationSuggestion {
  id: string
  objectId: string
  objectType: string
  displayType: string
  displayText: string
  displayDescription: string
  properties: { district: string; propertyTypeGroup: string }
  totalWeight: number
  meta: NonNullable<Suggestion['properties']>
}

const toSuggestion = (item: Suggestion): LocationSuggestion => ({
  id: String(item.objectId ?? ''),
  objectId: String(item.objectId ?? '0'),
  objectType: item.objectType ?? SuggestionObjectType.Property,
  displayType: item.displayType ?? '',
  displayText: item.displayText ?? item.name ?? '',
  displayDescription: item.displayDescription ?? item.address ?? '',
  properties: {
    district: item.properties?.district ?? '',
    propertyTypeGroup: item.properties?.propertyTypeGroup ?? item.propertyTypeGroup ?? item.propertyType ?? ''
  },
  totalWeight: item.totalWeight ?? 0,
  meta: item.properties ?? {}
})

export const transformApiResponse = (response: SearchResponse): LocationSuggestion[] =>
  (Array.isArray(response) ? response : (response?.data ?? [])).map(toSuggestion)
