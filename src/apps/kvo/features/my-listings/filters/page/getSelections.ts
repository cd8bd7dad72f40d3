import { MainFilterType } from '../../../../base/constants/listingQuery'
import type { Filter } from '../../../../stores/listings/filters/Filter'
import { parentFilterActive } from '../../../../stores/listings/filters/filters'

const none: readonly number[] = [-1]

/** Returns a filter's selected options after a press on the option at `index`. */
function toggleOption(filter: Filter, index: number): readonly number[] {
  const { type, selections } = filter
  const isSelected = selections.includes(index)
  if (type === MainFilterType.Radio) return [index]
  if (type === MainFilterType.ChipSingleSelect) return [isSelected ? filter['default-selection'] : index]
  if (isSelected) return selections.filter(each => each !== index)
  return [...selections.filter(each => each !== -1), index]
}

/** Returns the filters after a press on an option. Subfilters are reset together with their option. */
export function getMappedSelectedTypes(filters: readonly Filter[], pressed: Filter, index: number): Filter[] {
  const next = filters.map(filter =>
    filter.id === pressed.id ? { ...filter, selections: toggleOption(filter, index) } : filter
  )
  return next.map(filter => ({ ...filter, selections: getSelections(next, filter) }))
}

export const getSelections = (filters: readonly Filter[], filter: Filter): readonly number[] =>
  filter.selections.length > 0 && parentFilterActive(filters, filter) ? filter.selections : none
