import type { SearchAnswer, Suggestion } from '@service/sf2/AutocompleteApi'

export const SuggestionObjectType = { Region: 'REGION', District: 'DISTRICT', Property: 'PROPERTY' } as const

/** What the search for a place finds, as its service wants it. */
export const PERFORMANCE_REPORT_OBJECT_TYPES = [
  SuggestionObjectType.District,
  SuggestionObjectType.Region,
  SuggestionObjectType.Property
].join()

/** A place or project by which the listings can be narrowed. */
export interface LocationSuggestion {
  id: string
  objectId: string
  objectType: string
  displayType: string
  displayText: string
  displayDescription: string
  properties: { district: string; propertyTypeGroup: string }
  totalWeight: number
  meta: object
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
    propertyTypeGroup: item.propertyTypeGroup ?? item.propertyType ?? ''
  },
  totalWeight: item.totalWeight ?? 0,
  meta: item.properties ?? {}
})

export const transformAutocompleteResponse = (answer: SearchAnswer): LocationSuggestion[] =>
  (Array.isArray(answer) ? answer : (answer?.data ?? [])).map(toSuggestion)
