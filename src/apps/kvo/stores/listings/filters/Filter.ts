import type { MainFilterType } from '../../../base/constants/listingQuery'
import type { TextId } from '../../../base/texts/Texts'

export interface FilterOption {
  /** Names the option among the definitions. */
  code: string
  /** What the service calls it. */
  'filter-code': string
  label: TextId
}

export interface FilterDefinition {
  id: string
  type: MainFilterType
  label: TextId
  options: readonly FilterOption[]
  /** The place of an option; -1 is none. */
  'default-selection': number
  /** Of the request, and of links that set the filter. */
  'filter-param': string
  /** The code of the other filter's option that this one details. */
  parent_filter?: string
}

export interface Filter extends FilterDefinition {
  /** The places of the chosen options; [-1] when there are none. */
  selections: readonly number[]
}
