import type { ReferenceEntry } from '../codes/ReferenceEntry'
import { NumberFormatter } from '../formats/NumberFormatter'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import type { EventSearch } from './EventFields'

type Code = number | string | null | undefined

const ALL = 'All'
const unitTypes = [
  'Intermediate',
  'Corner Lot',
  'End Lot',
  'Duplex',
  'Triplex',
  'Penthouse',
  'Studio',
  'Soho',
  'Dual Key'
]
const statuses = ['Draft', 'Online', 'Offline', 'Deleted', 'Expired']

/** Returns a function that formats a code with its name, such as "1:Buy". Codes start at 1, and may be strings. */
const named = (names: readonly string[], fallback: string) => (code: Code) => {
  const name = names[Number(code) - 1]
  return name ? `${Number(code)}:${name}` : fallback
}

export const getFilterChannel = named(['Buy', 'Rent'], ALL)
export const getFilterListingTier = named(['Premium', 'Feature', 'Standard'], ALL)
export const getFilterUnitType = named(unitTypes, ALL)
const getListingStatus = named(statuses, '')

export const getFilterPrice = (price?: number | string | null): string =>
  price ? NumberFormatter.numberWithCommas(price) : '0'

export function getSearchBy(order?: string | null): string {
  if (order === 'new-to-old') return 'newest to oldest'
  return order === 'old-to-new' ? 'oldest to newest' : ''
}

export const getTheStringWhoseDefaultValueIsAll = (text?: string | null): string => text || ALL

async function getFilterPropertyType(code: EventSearch['searchFiltersPropertyType']): Promise<string> {
  // Parse the value again, because it was converted to JSON twice.
  const types: ReferenceEntry[] = JSON.parse((await records.getItem<string>(KEY.referenceDataPropertyType))!)
  const type = types.find(entry => entry.code === code)
  return type?.code && type.description ? `${type.code}:${type.description}` : ALL
}

/** Returns the event parameters for a search among the agent's listings. */
export const searchPart = async (search: EventSearch): Promise<Record<string, unknown>> => ({
  search_query: search.searchQuery || 'NA',
  search_page_number: search.searchPageNumber,
  search_sort_by: getSearchBy(search.searchSortBy),
  search_filters_channel: getFilterChannel(search.searchFiltersChannel),
  search_filters_property_type: await getFilterPropertyType(search.searchFiltersPropertyType),
  search_filters_tier: getFilterListingTier(search.searchFiltersTier),
  search_filters_unit_type: getFilterUnitType(search.searchFiltersUnitType),
  search_filters_pricerange_min: getFilterPrice(search.searchFiltersFromPrice),
  search_filters_pricerange_max: getFilterPrice(search.searchFiltersToPrice),
  search_location_level_1: getTheStringWhoseDefaultValueIsAll(search.searchLocationLevel1),
  search_location_level_2: getTheStringWhoseDefaultValueIsAll(search.searchLocationLevel2),
  search_location_level_3: getTheStringWhoseDefaultValueIsAll(search.searchLocationLevel3),
  search_location_level_5: getTheStringWhoseDefaultValueIsAll(search.searchLocationLevel5),
  search_listing_status: getListingStatus(search.searchListingStatus),
  search_filters_upgrade_automation: search.searchAutoUpgradeAutomation
})
