import type { SearchResponse } from '@service/sf2/AutocompleteApi'
import { type LocationSuggestion, transformApiResponse } from '@service/sf2/LocationSuggestion'
import { kvoSf2BaseUrl } from '../../../base/addresses/serviceUrls'
import { NetworkService } from '../../../base/network/NetworkService'

export const MARKETPLACE = 'kvosg'

const search = <T>(criteria: Record<string, string>, extraQuery = ''): Promise<T> =>
  NetworkService.get<T>(
    `/autocomplete?${new URLSearchParams(criteria)}${extraQuery}`,
    null,
    null,
    kvoSf2BaseUrl(),
    'v1'
  )

/** Returns the HDB (public housing) blocks and condominiums that match a text. */
export async function fetchAutocompleteSuggestions(
  query: string,
  page: number,
  marketplace = MARKETPLACE
): Promise<LocationSuggestion[]> {
  if (!query.trim()) return []
  const criteria = { marketplace, query, page: String(page) }
  return transformApiResponse(await search<SearchResponse>(criteria, '&propertyTypeGroup=HDB,CONDO'))
}

/** Loads all details of a suggestion. */
export const fetchLocationDetails = (
  { displayText, objectId }: { displayText: string; objectId: string | number },
  marketplace = MARKETPLACE
): Promise<unknown> => search({ marketplace, query: displayText, objectId: String(objectId) })
