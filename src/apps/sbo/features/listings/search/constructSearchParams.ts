import { localize } from '../../../base/formats/localize'
import type { ListingsSearch } from '../../../stores/listings/ListingsSearch'
import type { SearchPlace } from './SearchPlace'

const levels = ['1', '2', '3', '5'] as const

/** Returns the variables of a search. The newer screens identify places by `nanoId`. */
export function constructSearchParams(
  place: SearchPlace | null,
  isNewListingCreation: boolean
): Partial<ListingsSearch> {
  if (!place) return {}
  if (place.searchText) return { searchText: place.searchText }
  const search: Partial<ListingsSearch> = {}
  for (const number of levels) {
    const level = place[`level${number}`]
    if (!level) continue
    // Places of specialists have no `nanoId`.
    if (isNewListingCreation && level.nanoId) search[`locationLevel${number}NanoId`] = level.nanoId
    else search[`locationLevel${number}`] = level.id
    search[`locationLevel${number}Text`] = localize(level.text)
  }
  return search
}
