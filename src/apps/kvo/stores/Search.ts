import { action, makeObservable, observable } from 'mobx'
import { forget } from '../base/network/ask'
import type { AppState } from './AppState'
import type { Auth } from './auth/Auth'

interface FetchInfo {
  isLoading: boolean
  error: unknown
}

/** What is found while an agent types. */
export abstract class Search<Found> {
  protected results: readonly Found[] = []
  protected isFruitless = false
  fetchInfo: FetchInfo = { isLoading: false, error: null }
  /** Set by the search field; nobody observes it. */
  searchText = ''

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeObservable<Search<Found>, 'results' | 'isFruitless'>(this, {
      results: observable.ref,
      isFruitless: observable,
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
    this.isFruitless = false
  }

  /** Empties the search. What is still being searched does not come back to it. */
  clearSearch() {
    forget(this)
    this.endLoading()
    this.results = []
    this.searchText = ''
  }
}
