import { localize } from '../../../base/formats/localize'
import type { ListingsSearch } from '../../../stores/listings/ListingsSearch'
import type { SearchPlace } from './SearchPlace'

const levels = ['1', '2', '3', '5'] as const

/** Returns the query variables for a listing search. With `isNewListingCreation`, identifies places by `nanoId`. */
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
    // Places from the agent's specialist package have no `nanoId`.
    if (isNewListingCreation && level.nanoId) search[`locationLevel${number}NanoId`] = level.nanoId
    else search[`locationLevel${number}`] = level.id
    search[`locationLevel${number}Text`] = localize(level.text)
  }
  return search
}
