import { makeAutoObservable } from 'mobx'
import type { AutoSuggestionItem } from '../../../kit/location-search/AutoSuggestionItem'

/** What a new watchlist is to watch. */
export class SearchCriteria {
  autoSuggestionItem: AutoSuggestionItem | undefined = undefined

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Without a place, none is chosen any more. */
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
