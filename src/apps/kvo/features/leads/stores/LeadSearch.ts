import { discardResponses, runRequest } from '../../../base/network/runRequest'
import { MatchType } from '../model/leadEnums'
import { removeDuplicatesByKey } from '../model/sections'
import { ended, INITIAL_FETCH_INFO, started } from './fetchState'
import { assertSuccess, type LeadResponse, type leadRequests } from './leadRequests'
import { type Pagination, PaginationInfo } from './PaginationInfo'
import {
  type EnquirerSuggestion,
  initialSearchOptions,
  type ListingSuggestion,
  matchTypes,
  type Suggestion,
  titleOfEnquirer,
  titleOfListing
} from './suggestions'

/** Suggests listings and enquirers while the agent types, and keeps the selected one. */
export class LeadSearch {
  searchOptions = initialSearchOptions
  /** The typed text while the search is open, afterwards the title of the selected suggestion. */
  searchText = ''
  searchData: Suggestion[] = []
  /** The text that `searchData` was found for. */
  foundText = ''
  searchPaggination = new PaginationInfo()
  isSearchFetchMore = false
  searchFetchInfo = INITIAL_FETCH_INFO

  constructor(readonly requests: ReturnType<typeof leadRequests>) {}

  get isSearched(): boolean {
    const { selectedListing, selectedEnquirer } = this.searchOptions
    return Boolean(selectedListing || selectedEnquirer)
  }

  /** Loads suggestions for the typed text. */
  async search({ page }: { page?: number } = {}): Promise<void> {
    const paging = this.searchPaggination
    const { searchText } = this
    const { matchType } = this.searchOptions
    const isFirstPage = page === 1 || paging.currentPage === 1
    await runRequest({
      target: [this, 'searchData'],
      loading: isLoading => isLoading && this.startSearch(),
      send: () =>
        this.requests.get<LeadResponse<Record<string, { data?: Suggestion[] | null; pagination?: Pagination } | null>>>(
          '/lead-management/autocomplete',
          {
            freeText: searchText,
            match: matchType,
            limit: paging.itemsPerPage,
            page: page ?? paging.currentPage
          },
          'v3'
        ),
      write: response => {
        assertSuccess(response, 'The service rejected the search')
        const isEnquirer = matchType === MatchType.Enquirer
        const found = response.data?.[isEnquirer ? 'enquirerDetails' : 'listingDetails']
        const data = found?.data ?? []
        this.searchData = isFirstPage ? data : withoutRepeated([...this.searchData, ...data], isEnquirer)
        this.foundText = searchText
        paging.updateFromResponse(found?.pagination)
        this.endSearch()
      },
      writeFailure: error => {
        this.searchData = []
        paging.reset()
        this.endSearch(error)
      },
      log: 'Error while search'
    })
  }

  private startSearch() {
    this.searchFetchInfo = started
  }

  private endSearch(error?: unknown) {
    this.isSearchFetchMore = false
    this.searchFetchInfo = ended(error)
  }

  async loadMoreSearchItems(): Promise<void> {
    if (!this.searchPaggination.hasNextPage || this.searchFetchInfo.loading) return
    this.isSearchFetchMore = true
    this.searchPaggination.currentPage += 1
    await this.search()
  }

  /** Switches to searching for listings (0) or enquirers (1). */
  changeSearchTabIndex(tabIndex: number) {
    const matchType = matchTypes[tabIndex] ?? MatchType.Listing
    this.searchOptions = { ...this.searchOptions, tabIndex, matchType }
    this.clearSuggestions()
    if (this.searchText) void this.search({ page: 1 })
  }

  /** Selects a listing or an enquirer, depending on the open tab. */
  selectSuggestion(suggestion: Suggestion) {
    const isEnquirer = this.searchOptions.matchType === MatchType.Enquirer
    const selectedListing = isEnquirer ? null : (suggestion as ListingSuggestion)
    const selectedEnquirer = isEnquirer ? (suggestion as EnquirerSuggestion) : null
    const selectedTitle = selectedListing
      ? titleOfListing(selectedListing)
      : titleOfEnquirer(suggestion as EnquirerSuggestion)
    this.clearSuggestions()
    this.searchOptions = { ...this.searchOptions, selectedListing, selectedEnquirer, selectedTitle }
    this.searchData = [suggestion]
    this.searchText = selectedTitle
  }

  /** Restores the last selection, and discards what was typed since. */
  restoreSelection() {
    const { selectedEnquirer, selectedTitle } = this.searchOptions
    this.clearSuggestions()
    this.searchText = selectedTitle
    if (!this.isSearched) return
    const tabIndex = selectedEnquirer ? 1 : 0
    this.searchOptions = { ...this.searchOptions, tabIndex, matchType: matchTypes[tabIndex]! }
  }

  /** Clears the search. The list stays as it is until it is loaded again. */
  clearSearch() {
    this.searchText = ''
    this.searchOptions = initialSearchOptions
    this.clearSuggestions()
  }

  /** Removes the suggestions, and ignores the response of a search that is still running. */
  clearSuggestions() {
    discardResponses(this, 'searchData')
    this.searchData = []
    this.searchPaggination.reset()
    this.isSearchFetchMore = false
    this.searchFetchInfo = INITIAL_FETCH_INFO
  }

  setResultCount(count: number) {
    this.searchOptions = { ...this.searchOptions, count }
  }
}

const withoutRepeated = (found: Suggestion[], isEnquirer: boolean): Suggestion[] => {
  if (!isEnquirer) return removeDuplicatesByKey(found as ListingSuggestion[], 'listingId')
  // Duplicates are recognised by e-mail address, so keep all enquirers without one.
  const enquirers = found as EnquirerSuggestion[]
  const enquirersWithEmail = new Set(
    removeDuplicatesByKey(
      enquirers.filter(each => each.consumerEmail),
      'consumerEmail'
    )
  )
  return enquirers.filter(each => !each.consumerEmail || enquirersWithEmail.has(each))
}
