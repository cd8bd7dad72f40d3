import { action, makeObservable, observable } from 'mobx'
import { discardResponses } from '../base/network/runRequest'
import type { AppState } from './AppState'
import type { Auth } from './auth/Auth'

interface FetchInfo {
  isLoading: boolean
  error: unknown
}

/** Base class for stores that search while the agent types. */
export abstract class Search<Found> {
  protected results: readonly Found[] = []
  protected hasNoResults = false
  fetchInfo: FetchInfo = { isLoading: false, error: null }
  /** Text in the search field. Not observable. */
  searchText = ''

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeObservable<Search<Found>, 'results' | 'hasNoResults'>(this, {
      results: observable.ref,
      hasNoResults: observable,
      fetchInfo: observable.ref,
      clearFetchInfo: action.bound,
      startLoading: action.bound,
      endLoading: action.bound,
      clear: action.bound,
      clearSearch: action.bound
    })
  }

  clearFetchInfo() {
    this.fetchInfo = { isLoading: false, error: null }
  }

  startLoading() {
    this.fetchInfo = { isLoading: true, error: null }
  }

  endLoading(error?: unknown) {
    this.fetchInfo = { isLoading: false, error: error || this.fetchInfo.error }
  }

  clear() {
    this.clearSearch()
    this.clearFetchInfo()
    this.hasNoResults = false
  }

  /** Clears the search, and ignores pending responses. */
  clearSearch() {
    discardResponses(this)
    this.endLoading()
    this.results = []
    this.searchText = ''
  }
}
