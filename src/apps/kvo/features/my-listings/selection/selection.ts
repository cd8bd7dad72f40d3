import { runInAction } from 'mobx'
import { SelectionType } from '../../../base/constants/listings'
import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'
import { isSameId, type Listing, type ListingId } from '../../../stores/listings/Listing'
import { nothingSelected, type Selection } from '../../../stores/listings/ListingState'
import type { Listings } from '../../../stores/listings/Listings'

/**
 * Returns how many listings an action would change. After "Select all", that includes listings that haven't loaded yet.
 * Selected listings that are no longer in the list don't count.
 */
export function countSelected(listings: Listings): number {
  const { selected, dataTotal } = listings
  const named = new Set(namedListings(listings))
  if (selected.type === SelectionType.PartialSelect) return named.size
  const first = listings.getDataSource().slice(0, selected.limit)
  const countUnseen = Math.max(0, Math.min(dataTotal, selected.limit) - first.length)
  return first.filter(row => !named.has(row)).length + countUnseen
}

export const isListingSelected = (
  { selected, isAdvertisementVisible }: Pick<Listings, 'selected' | 'isAdvertisementVisible'>,
  id: ListingId,
  rowIndex: number
): boolean => {
  const isNamed = selected.value.some(each => isSameId(each, id))
  if (selected.type === SelectionType.PartialSelect) return isNamed
  return rowIndex - Number(isAdvertisementVisible) < selected.limit && !isNamed
}

/**
 * Returns the loaded listings whose IDs are in `selected.value`. After "Select all", these are the deselected listings.
 */
export function namedListings(listings: Listings): Listing[] {
  const named = new Set(listings.selected.value.map(String))
  return listings.getDataSource().filter(({ id }) => named.has(String(id)))
}

/** Starts selecting several listings, beginning with this one. */
export function selectMultiple({ listings }: AppStore, { id }: Listing) {
  change(listings, { isMultiselectMode: true, selected: { ...nothingSelected(), value: [id] } })
}

/** Selects or deselects a listing. Shows a message if the limit is reached. */
export function toggleSelected(
  listings: Listings,
  showLimit: () => void,
  id: ListingId,
  rowIndex: number,
  type: Selection['type']
) {
  const { limit, value } = listings.selected
  const position = rowIndex - Number(listings.isAdvertisementVisible)
  const index = value.findIndex(each => isSameId(each, id))

  const add = () =>
    runInAction(() => {
      value.push(id)
    })
  const remove = () =>
    runInAction(() => {
      value.splice(index, 1)
      listings.selected.isInitialMessageShown = false
    })

  if (type === SelectionType.PartialSelect) {
    if (index >= 0) remove()
    else if (value.length >= limit) showLimit()
    else listings.selectListing(id)
  } else if (position < limit) {
    if (index >= 0) remove()
    else add()
  } else if (value.length === 0) showLimit()
  else {
    // "Select all" is stored as a list of deselected IDs, and only covers the first `limit` listings. To add a later
    // listing, switch to a list of selected IDs.
    const excluded = new Set(value.map(String))
    const named = listings
      .getDataSource()
      .slice(0, limit)
      .flatMap(each => (excluded.has(String(each.id)) ? [] : each.id))
    change(listings, { selected: { ...listings.selected, type: SelectionType.PartialSelect, value: named } })
    toggleSelected(listings, showLimit, id, rowIndex, SelectionType.PartialSelect)
  }
}
