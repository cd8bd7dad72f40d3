import { action, computed, type IObservableArray, makeObservable, observable } from 'mobx'
import { DEFAULT_SELECT_ALL_CODE, type MultiselectItem } from './MultiselectItem'

export interface MultiselectOptions<Service, State> {
  referenceDataService?: Service
  appState?: State
  selectAllItemDescription?: string
}

/**
 * Data, search and selection of a long list. Subclasses load the data, and can use `referenceDataService` and
 * `appState` for that.
 */
export class MultiselectViewModelBase<Service = unknown, State = unknown> {
  _originalData: readonly MultiselectItem[] = []
  _displayedData: readonly MultiselectItem[] = []
  /** Codes in the order of selection. If any item is selected, the code of the "select all" row is included. */
  _selectedCodes: IObservableArray<string> = observable.array()
  _searchText = ''
  _selectAllItem: MultiselectItem
  readonly referenceDataService: Service | undefined
  readonly appState: State | undefined

  constructor({ referenceDataService, appState, selectAllItemDescription }: MultiselectOptions<Service, State> = {}) {
    this.referenceDataService = referenceDataService
    this.appState = appState
    this._selectAllItem = { code: DEFAULT_SELECT_ALL_CODE, description: selectAllItemDescription }
    makeObservable(this, {
      _originalData: observable.ref,
      _displayedData: observable.ref,
      _searchText: observable,
      _selectAllItem: observable.ref,
      displayedData: computed,
      searchText: computed,
      selectedItems: computed,
      isPartiallySelected: computed,
      toggleSelection: action.bound,
      setSelectedCodes: action.bound,
      clearSelectedCodes: action.bound,
      setData: action.bound,
      setSelectAllCodes: action.bound,
      changeText: action.bound,
      resetAllFilter: action.bound,
      reset: action.bound
    })
  }

  get displayedData() {
    return this._displayedData
  }

  get selectedCodes() {
    return this._selectedCodes
  }

  get searchText() {
    return this._searchText
  }

  get selectedItems(): MultiselectItem[] {
    const items = new Map<string, MultiselectItem>()
    for (const item of this._originalData) if (!items.has(item.code)) items.set(item.code, item)
    items.delete(DEFAULT_SELECT_ALL_CODE)
    return this._selectedCodes.flatMap(code => items.get(code) ?? [])
  }

  get isPartiallySelected(): boolean {
    return this._selectedCodes.length < this._displayedData.length
  }

  toggleSelection(code: string) {
    const codes = this._selectedCodes
    if (!codes.includes(code)) codes.push(...(codes.length === 0 ? [DEFAULT_SELECT_ALL_CODE, code] : [code]))
    else if (codes.length === 2 && codes.includes(DEFAULT_SELECT_ALL_CODE)) codes.clear()
    else codes.remove(code)
  }

  setSelectedCodes(codes: readonly string[]) {
    const isMarked = codes.length === 0 || codes.includes(DEFAULT_SELECT_ALL_CODE)
    this._selectedCodes.replace(isMarked ? [...codes] : [DEFAULT_SELECT_ALL_CODE, ...codes])
  }

  clearSelectedCodes() {
    this._selectedCodes.clear()
  }

  setData(items: readonly MultiselectItem[]) {
    this._originalData = [this._selectAllItem, ...items]
    this._displayedData = this._originalData
  }

  /** Selects all items, regardless of the search. */
  setSelectAllCodes() {
    this._selectedCodes.replace(this._originalData.map(({ code }) => code))
  }

  changeText(text: string) {
    this._searchText = text
    this._displayedData = text
      ? this._originalData.filter(
          ({ code, description }) => code !== DEFAULT_SELECT_ALL_CODE && `${code} ${description ?? ''}`.includes(text)
        )
      : this._originalData
  }

  /** Despite its name, only removes the selected place from the search criteria. */
  resetAllFilter(criteria?: { setAutoSuggestionItem(): void } | null) {
    criteria?.setAutoSuggestionItem()
  }

  /** Clears the search and the selection when a screen closes. The next screen loads its own data. */
  reset() {
    this._displayedData = this._originalData
    this._selectedCodes.clear()
    this._searchText = ''
  }
}
