import { SuggestionObjectType } from '@service/sf2/LocationSuggestion'
import { kvoSf2BaseUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY, LOCALE } from '../../../base/constants/build'

export const SUGGESTIONS_PER_PAGE = 20

/**
 * Returns the URL for a page of matching places. Public housing (HDB) is searched by estate, other homes by district.
 */
export async function buildSearchParams(query: string, page: number, propertyType: string, objectType?: string) {
  const { District, HdbEstate, SubNeighborhood, Neighborhood } = SuggestionObjectType
  const params = new URLSearchParams({
    region: COUNTRY,
    locale: LOCALE,
    query,
    page: String(page),
    limit: String(SUGGESTIONS_PER_PAGE)
  })
  const excludedTypes = [propertyType === 'HDB' ? District : HdbEstate, SubNeighborhood, Neighborhood].join()
  const types = objectType
    ? `&objectType=${encodeURIComponent(objectType)}`
    : `&objectType!=${encodeURIComponent(excludedTypes)}`
  return { path: `/autocomplete?${params}${types}`, host: kvoSf2BaseUrl() }
}
