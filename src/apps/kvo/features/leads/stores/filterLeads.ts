import { action, when } from 'mobx'
import type { FilterCategory, LeadFilterState } from '../../../base/constants/leads'
import { initialPagination } from './fetchLeads'
import type { LeadsService } from './LeadsService'
import { initialSearchOptions, type ListingSuggestion, type Suggestion } from './suggestions'

export async function setQuickFilters(
  this: LeadsService,
  category: FilterCategory,
  values: readonly string[],
  initial = false
): Promise<void> {
  await this.setFilters({ ...this.filters, [category]: values }, initial)
}

/** Replaces all filters at once, so that the list is reloaded only once. */
export async function setFilters(this: LeadsService, filters: LeadFilterState, initial = false): Promise<void> {
  this.isRefreshing = true
  this.filters = filters
  this.searchOptions = { ...this.searchOptions }
  this.paginationInfo = initialPagination
  this.appliedFilter = true
  await this.fetchLeads(initial)
}

/** Restores earlier filters and an earlier search. */
export async function restoreFilters(
  this: LeadsService,
  { filters, searchOptions }: Pick<LeadsService, 'filters' | 'searchOptions'>
): Promise<void> {
  this.clearSuggestions()
  this.searchOptions = searchOptions
  this.searchText = searchOptions.selectedTitle
  await this.setFilters(filters)
}

/** Closes the search, and keeps the previous selection, unless the agent has cleared the search field. */
export async function closeSearch(this: LeadsService): Promise<void> {
  if (!this.isSearched || this.searchText.trim()) return this.restoreSelection()
  this.clearSearch()
  this.appliedFilter = true
  await this.refreshLeads()
}

export async function getListingLeads(this: LeadsService, listingId: number | string): Promise<void> {
  this.clearSearch()
  this.resetFilters()
  const selectedListing: ListingSuggestion = { listingId }
  this.searchOptions = { ...initialSearchOptions, selectedListing }
  this.paginationInfo = initialPagination
  this.appliedFilter = true
  await this.fetchLeads(true)
  // The agent may have chosen another list or signed out meanwhile.
  const hasListChanged = () => this.searchOptions.selectedListing !== selectedListing
  const updateTitle = action(() => {
    if (hasListChanged()) return
    const selectedTitle = this.data[0]?.data[0]?.listingDetails?.localizedTitle || String(listingId)
    // Keep what the agent has typed meanwhile.
    if (this.searchText === this.searchOptions.selectedTitle) this.searchText = selectedTitle
    this.searchOptions = { ...this.searchOptions, selectedTitle }
  })
  // If another request has replaced this one, wait until that request has loaded the leads.
  await when(() => !this.appliedFilter)
  updateTitle()
  if (!this.hasLoadFailed) return
  await when(() => hasListChanged() || (!this.hasLoadFailed && !this.isListLoading))
  updateTitle()
}

/** Shows only the leads of a listing or an enquirer. */
export async function selectedSearchSuggestion(this: LeadsService, suggestion: Suggestion): Promise<void> {
  this.selectSuggestion(suggestion)
  this.resetFilters()
  this.appliedFilter = true
  await this.refreshLeads()
}
