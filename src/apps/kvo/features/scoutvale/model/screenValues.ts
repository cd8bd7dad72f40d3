import type { FilterValue } from './filterConfig'
import { type FilterValues, NO_MOP, NO_SSD } from './filterValues'
import { today } from './statusDates'

const rangeFields = {
  sizeRange: ['sizeSqftFrom', 'sizeSqftTo'],
  valuationRange: ['valuationFrom', 'valuationTo']
} as const

/** Converts the store's values to the format of the filter screen, by filter ID. */
export function toScreenValues(values: FilterValues): Record<string, FilterValue> {
  const range = (from: string, to: string) => (from || to ? `${from}-${to}` : '')
  return {
    ...values,
    sizeRange: range(values.sizeSqftFrom, values.sizeSqftTo),
    valuationRange: range(values.valuationFrom, values.valuationTo)
  }
}

/** Converts a filter's value to the store's fields. A single selection may be a list with one value. */
export function toStoredValues(id: string, value: FilterValue): Partial<FilterValues> {
  if (id === 'bedrooms' || id === 'bathrooms') return { [id]: [value].flat() }
  const text = [value].flat()[0] ?? ''
  if (id === 'sizeRange' || id === 'valuationRange') {
    const [from, to] = rangeFields[id]
    const [min = '', max = ''] = text.split('-').map(side => side.trim())
    return { [from]: min, [to]: max }
  }
  // To find homes whose stamp duty or occupation period is over, search for end dates until today.
  if (id === 'ssd_status') return { ssd_status: text, ssdDateTo: text === NO_SSD ? today() : '' }
  if (id === 'mop_status') return { mop_status: text, mopDateTo: text === NO_MOP ? today() : '' }
  return { [id]: text }
}
