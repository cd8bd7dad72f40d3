import { runRequest } from '../../base/network/runRequest'
import type { FeaturedAgent } from './FeaturedAgent'
import type { Suggestion } from './FeaturedAgentSlot'
import { FeaturedAgentTabKeys } from './keys'
import type { SuggestionSearch } from './SlotRequests'
import { mapSlotItems } from './slotCollections'
import { mapFeaturedAgentType } from './slotTypes'

export interface SlotSearch {
  objectIds: string
  featuredAgentType: string
  tabKey: string
}

interface LinkedSearch {
  text: string
  tabKey: string
  objectId: string
  /** Whether to search only if the suggestions for `text` include the deep link's project or place. */
  isTextBasedSearch?: boolean
}

function setSearching(store: FeaturedAgent, isSearching: boolean) {
  store.searchPropertyFetchInfo = { isLoading: isSearching, isLoaded: !isSearching, isSearching }
}

/** Searches for the slots of the project or place in a deep link. */
export async function searchQuery(
  this: FeaturedAgent,
  { text, tabKey, objectId, isTextBasedSearch }: LinkedSearch
): Promise<void> {
  const tab = this.tabsConfig.TABS.find(each => each.tabKey === tabKey)
  if (!tab) return setSearching(this, false)
  const search = { objectIds: objectId, featuredAgentType: mapFeaturedAgentType(tabKey), tabKey }
  if (!isTextBasedSearch) return this.searchPropertySlot(search)

  const isLinkedObject = (suggestion: Suggestion) =>
    tabKey === FeaturedAgentTabKeys.Mrt
      ? objectId.split('/').includes(suggestion.displayText.split(' ')[0]!)
      : String(suggestion.objectId) === objectId
  const { searchExclude: propertyTypeExcluce, searchObjectType: objectType, includeNewLaunch } = tab
  let isFound = false
  // Store the search, so that it can be repeated after a failure.
  this.searchPropertyData = search
  await runRequest({
    target: [this, 'searchData'],
    send: () => this.getSearchSuggestions({ text, propertyTypeExcluce, objectType, includeNewLaunch }),
    write: ({ result }) => {
      isFound = result?.some(isLinkedObject) === true
      if (!isFound) this.searchPropertyData = null
    },
    // If the project or place was found, keep the loading state, because its slots are loaded next.
    loading: isLoading => setSearching(this, isLoading || isFound)
  })
  if (isFound) await this.searchPropertySlot(search)
}

/** Searches for slots, or repeats the last search. */
export async function searchPropertySlot(this: FeaturedAgent, search?: SlotSearch): Promise<void> {
  if (search) this.searchPropertyData = search
  const query = { ...this.searchPropertyData }
  await runRequest({
    target: [this, 'searchData'],
    send: () => this.requests.searchSlots(query),
    write: ({ result }) => {
      this.searchData = mapSlotItems(result)
    },
    loading: isLoading => setSearching(this, isLoading),
    log: 'Error while fetching featured agent booking slots'
  })
}

/** Loads suggestions for the text in the search field. */
export async function searchSuggestions(this: FeaturedAgent, options: Omit<SuggestionSearch, 'text'>): Promise<void> {
  const text = this.searchText
  await runRequest({
    target: [this, 'suggestionsData'],
    send: () => this.getSearchSuggestions({ ...options, text }),
    write: ({ result }) => {
      this.suggestionsData = result ?? []
    },
    loading: isLoading => {
      this.suggestionsFetchInfo = { isLoading, isLoaded: !isLoading }
    },
    log: 'Error while fetching search suggestions'
  })
}
