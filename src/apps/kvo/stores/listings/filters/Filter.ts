import type { MainFilterType } from '../../../base/constants/listingQuery'
import type { TextId } from '../../../base/texts/Texts'

export interface FilterOption {
  /** Identifies the option in the filter configs. */
  code: string
  /** Value that the service expects. */
  'filter-code': string
  label: TextId
}

export interface FilterDefinition {
  id: string
  type: MainFilterType
  label: TextId
  options: readonly FilterOption[]
  /** Index of the default option, or -1 for none. */
  'default-selection': number
  /** Name of the parameter in requests, and in links that set the filter. */
  'filter-param': string
  /** Code of the option that this filter refines. */
  parent_filter?: string
}

export interface Filter extends FilterDefinition {
  /** Indexes of the selected options, or [-1] if there are none. */
  selections: readonly number[]
}
