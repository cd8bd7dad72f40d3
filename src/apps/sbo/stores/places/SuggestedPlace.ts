import type { LocalizedText } from '../../base/formats/localize'

/** One level of a place. The newer screens know it by its `nanoId`, the older ones by its `id`. */
export interface PlaceLevel {
  id?: string | null
  nanoId?: string | null
  text?: LocalizedText | null
}

/** A place that the agent may mean by what they type. */
export interface SuggestedPlace {
  level1?: PlaceLevel | null
  level2?: PlaceLevel | null
  level3?: PlaceLevel | null
  level5?: PlaceLevel | null
  address?: LocalizedText | null
  propertyType?: { code?: number | null; description?: string | null } | null
}

export interface PlacesPagination {
  total?: number | null
  nextPageToken?: string | null
  limit?: number | null
  page?: string | null
}
