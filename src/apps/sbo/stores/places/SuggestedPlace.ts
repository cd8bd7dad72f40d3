import type { LocalizedText } from '../../base/formats/localize'

/** A place at one level, such as a city. The newer screens identify it by `nanoId`, the older ones by `id`. */
export interface PlaceLevel {
  id?: string | null
  nanoId?: string | null
  text?: LocalizedText | null
}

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
