import { SuggestionObjectType } from '@service/sf2/LocationSuggestion'
import { kvoSf2BaseUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY, LOCALE } from '../../../base/constants/build'

export const SUGGESTIONS_PER_PAGE = 20

/** Where to ask for a page of places that go with a text. Public homes lie in estates, private ones in districts. */
export async function buildSearchParams(query: string, page: number, propertyType: string, objectType?: string) {
  const { District, HdbEstate, SubNeighborhood, Neighborhood } = SuggestionObjectType
  const asked = new URLSearchParams({
    region: COUNTRY,
    locale: LOCALE,
    query,
    page: String(page),
    limit: String(SUGGESTIONS_PER_PAGE)
  })
  const leftOut = [propertyType === 'HDB' ? District : HdbEstate, SubNeighborhood, Neighborhood].join()
  const types = objectType
    ? `&objectType=${encodeURIComponent(objectType)}`
    : `&objectType!=${encodeURIComponent(leftOut)}`
  return { path: `/autocomplete?${asked}${types}`, host: kvoSf2BaseUrl() }
}
