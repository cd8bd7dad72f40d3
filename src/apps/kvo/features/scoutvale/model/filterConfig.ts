import type { ComponentType } from 'react'
import type { TextId } from '../../../base/texts/Texts'
import { filterDocument } from './filterDocument'

export type FilterValue = string | string[]
export type ValuesById = Partial<Record<string, FilterValue>>

export interface FilterDefinition {
  /** Key of the filter's value. */
  id: string
  type: 'custom' | 'chips' | 'search' | 'range_input' | 'dropdown' | 'text_input'
  /** Value after a reset. */
  defaultValue?: FilterValue
  options?: { id: string; value: string; label: string }[]
  chipConfig?: { multiSelect?: boolean }
  /** Texts around the inputs of a range filter, whose value is a string such as "500-1200". */
  rangeConfig?: { prefix?: string; suffix?: string; minPlaceholder?: string; maxPlaceholder?: string }
  showAll?: boolean
  localization?: {
    placeholderKey?: TextId
    defaultPlaceholder?: string
    allOptionKey?: TextId
    allOptionDefault?: string
  }
  testId?: string
  validation?: { pattern: RegExp }
  /** Values that other filters must have for this filter to be shown. */
  visibility?: { showWhen?: Record<string, string[]> }
  /** IDs of filters that must have a value before this one is shown. */
  dependsOn?: string[]
  showWhen?: (values: ValuesById) => boolean
  valueFormatter?: (value?: FilterValue) => string
  customComponent?: ComponentType<Record<string, unknown>>
  customProps?: Record<string, unknown>
}

const loadFilterConfig = (): FilterDefinition[] =>
  filterDocument.filters.map(({ validation, ...filter }) => ({
    ...filter,
    ...(validation && { validation: { pattern: new RegExp(validation.pattern) } })
  }))

export const SCOUTVALE_FILTER_CONFIG = loadFilterConfig()

export const getFilterById = (id: string): FilterDefinition | undefined =>
  SCOUTVALE_FILTER_CONFIG.find(filter => filter.id === id)

export function shouldShowFilter({ visibility, dependsOn, showWhen }: FilterDefinition, values: ValuesById): boolean {
  const allowed = Object.entries(visibility?.showWhen ?? {})
  const isAllowed = allowed.every(([key, choices]) => {
    const value = values[key]
    return typeof value === 'string' && value !== '' && choices.includes(value)
  })
  return isAllowed && (dependsOn ?? []).every(key => values[key]?.length) && (showWhen?.(values) ?? true)
}

export const getDefaultValues = (): Record<string, FilterValue> =>
  Object.fromEntries(
    SCOUTVALE_FILTER_CONFIG.map(({ id, defaultValue, chipConfig }) => [
      id,
      defaultValue ?? (chipConfig?.multiSelect ? [] : '')
    ])
  )
