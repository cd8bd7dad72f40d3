import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { referenceData } from '../../../base/codes/referenceData'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import type { ListingsSearch } from '../../../stores/listings/ListingsSearch'
import { useFinishedListing } from '../../../stores/listings-management/useFinishedListing'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import type { SuggestedPlace } from '../../../stores/places/SuggestedPlace'
import type { ListingsFilterValues } from '../filter/filterValues'
import { constructSearchParams } from '../search/constructSearchParams'
import type { SearchPlace } from '../search/SearchPlace'
import { SORT_OPTIONS, type SortCode } from '../search/sortOptions'
import { hasTab } from './StatusTabs'

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString
const { statusCodes } = referenceData

interface SearchState {
  statusCode: number
  sortByCode: SortCode
  filterParams: ListingsFilterValues | null
  /** The active search, for a place or a text. The search bar shows `searchText`. */
  searchParams: SearchPlace | null
  searchText: string | null
}

const defaultSearch: Omit<SearchState, 'statusCode'> = {
  sortByCode: SORT_OPTIONS[0].code,
  filterParams: null,
  searchParams: null,
  searchText: null
}

/** Route params that other screens set. Each applies only once. */
const oneTimeParams = ['status', 'isSpecialistSearch', 'searchParams', 'searchText'] as const

const logSearch = (label: 'freeTextKeyword' | 'removeKeyword' | 'autoSuggestKeyword') =>
  Analytics.logEvent(event.viewSearchResults, {
    eventCategory: eventCategory.searchListing,
    eventAction: eventAction.search,
    eventLabel: eventLabel[label],
    eventSource: eventSource.myListings
  })

function variablesOf(
  { statusCode, sortByCode, filterParams, searchParams }: SearchState,
  isNew: boolean
): ListingsSearch {
  const { organisation, lister, ...filters } = filterParams ?? {}
  return {
    ...filters,
    organisationId: organisation && Number(organisation.id),
    listerId: lister && Number(lister.id),
    ...constructSearchParams(searchParams, isNew),
    statusCode,
    // Don't send the default sort order.
    ...(sortByCode !== SORT_OPTIONS[0].code && { sortByCode })
  }
}

/** Returns the search, filters and sort order of the listings, and functions to change them. */
export function useListingsSearch() {
  const isNewListingCreation = useFeatureToggle().featureFlag?.newListingCreation === true
  const { setSuggestionMode, setSuggestionSearchText } = useListingsManagement()
  const [searchState, setSearchState] = useState<SearchState>({ statusCode: statusCodes.online, ...defaultSearch })
  const [reloadCount, setReloadCount] = useState(0)
  const change = (next: Partial<SearchState>) => setSearchState(current => ({ ...current, ...next }))

  useFinishedListing(status => {
    setSuggestionSearchText(null)
    setSearchState({ statusCode: statusCodes[status], ...defaultSearch })
    // Reload the list even if nothing else has changed.
    setReloadCount(reloadCount + 1)
  })

  const { params } = useRoute<ScreenRoute<'Listings'>>()
  const navigation = useNavigation<ScreenNavigation>()
  const applyParams = useEffectEvent(
    ({ status, isSpecialistSearch, searchParams, searchText }: NonNullable<typeof params>) => {
      const place = { searchParams: searchParams ?? null, searchText: searchText ?? null }
      const statusCode = isSpecialistSearch ? statusCodes.online : status && statusCodes[status]
      if (statusCode && hasTab(statusCode)) {
        setSuggestionSearchText(null)
        setSearchState({ ...defaultSearch, statusCode, ...(isSpecialistSearch && place) })
      }
      navigation.setParams(Object.fromEntries(oneTimeParams.map(name => [name, undefined])))
    }
  )
  useEffect(() => {
    // Ignore all other params, which deep links may add.
    if (params && oneTimeParams.some(name => params[name] !== undefined)) applyParams(params)
  }, [params])

  const variables = variablesOf(searchState, isNewListingCreation)
  return {
    ...searchState,
    variables,
    key: JSON.stringify([variables, reloadCount]),
    selectStatus: (statusCode: number) => change({ statusCode }),
    onSelectSortByItem: (sortByCode: SortCode) => change({ sortByCode }),
    onSubmitFilter: (filterParams: ListingsFilterValues) => change({ filterParams }),

    searchBarOnSubmitEditing(text: string) {
      const searchText = text.trim() || null
      setSuggestionMode(false)
      logSearch('freeTextKeyword')
      change({ searchParams: searchText ? { searchText } : null, searchText })
    },
    searchBarOnClearPress() {
      setSuggestionSearchText(null)
      logSearch('removeKeyword')
      change({ searchParams: null, searchText: null })
    },
    suggestionRowOnPressItem({ level1, level2, level3, level5 }: SuggestedPlace, title: string) {
      setSuggestionSearchText(title)
      setSuggestionMode(false)
      logSearch('autoSuggestKeyword')
      change({ searchParams: { level1, level2, level3, level5 }, searchText: title })
    }
  }
}

export type ListingsSearchState = ReturnType<typeof useListingsSearch>
