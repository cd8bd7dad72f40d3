import type { LocalizedText } from '../../base/formats/localize'

/** One level of a place. The newer screens identify it by `nanoId`, the older ones by `id`. */
export interface PlaceLevel {
  id?: string | null
  nanoId?: string | null
  text?: LocalizedText | null
}

/** A place suggested for a search text. */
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
