import { makeAutoObservable } from 'mobx'
import type { AutoSuggestionItem } from '../../../kit/location-search/AutoSuggestionItem'

/** The place selected for a new watchlist. */
export class SearchCriteria {
  autoSuggestionItem: AutoSuggestionItem | undefined = undefined

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Clears the place if `item` is undefined. */
  setAutoSuggestionItem(item?: AutoSuggestionItem) {
    this.autoSuggestionItem = item
  }
}

export class FilterViewModel {
  readonly searchCriteria = new SearchCriteria()

  clear() {
    this.searchCriteria.setAutoSuggestionItem()
  }
}
