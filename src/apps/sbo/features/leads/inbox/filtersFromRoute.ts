import type { Routes } from '../../../base/navigation/Routes'
import type { LEAD_MANAGEMENT } from '../../../base/navigation/screenNames'
import { FILTER_INITIAL_STATE, type FilterOption, type FilterState } from '../../../stores/leads/filterOptions'
import { noSearch, type SearchPreferences } from '../../../stores/leads/searchPreferences'

/** Filters and search of the inbox. */
export interface InboxFilters {
  filters: FilterState
  search: SearchPreferences
  searchText: string
}

/** Selects the options with any of these codes. */
const check = (options: readonly FilterOption[], codes: readonly string[] = []) =>
  options.map(option => ({ ...option, checked: option.value.split(',').some(code => codes.includes(code)) }))

/** Returns the filters and search in the route params. Undefined if there are none. */
export function filtersFromRoute(params: Routes[typeof LEAD_MANAGEMENT]): InboxFilters | undefined {
  const { listingId, unread, leadQuality, leadType, role, source } = params ?? {}
  const isNamed = [leadQuality, leadType, role, source].some(codes => codes?.some(Boolean))
  if (!listingId && !unread && !isNamed) return undefined
  const id = String(listingId ?? '')
  return {
    filters: {
      leadQuality: check(FILTER_INITIAL_STATE.leadQuality, leadQuality),
      leadType: check(FILTER_INITIAL_STATE.leadType, leadType),
      role: check(FILTER_INITIAL_STATE.role, role),
      source: check(FILTER_INITIAL_STATE.source, source),
      unread: unread === 'NEW'
    },
    search: id ? { ...noSearch, selectedListing: { id, formattedTitle: id } } : noSearch,
    searchText: id
  }
}
