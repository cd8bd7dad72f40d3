import type { FilterDefinition, FilterValue } from './filterConfig'

const ALL = 'All'
const withoutAll = ['property_type', 'location', 'ssd_status', 'mop_status']

/** Returns a short text for the value of a filter. */
export function getDisplayValue(filter: FilterDefinition, value?: FilterValue): string {
  const { id, valueFormatter } = filter
  if (valueFormatter) return valueFormatter(value)
  if (id === 'sizeRange' && typeof value === 'string') return range(value, (min, max) => `${min}-${max} sqft`)
  if (id === 'valuationRange' && typeof value === 'string') {
    return range(value, (min, max) => `${compact(min)} - ${compact(max)}`)
  }
  if (Array.isArray(value)) return listText(filter, value)
  return value || (withoutAll.includes(id) ? '' : ALL)
}

function range(value: string, write: (min: string, max: string) => string): string {
  const [min = '', max = ''] = value.split('-').map(side => side.trim())
  return value.includes('-') && (min || max) ? write(min || '0', max || '∞') : ALL
}

function compact(text: string): string {
  const value = Number.parseFloat(text)
  if (value >= 1_000_000) return `${(Math.round(value / 100_000) / 10).toFixed(1)}M`
  return value >= 1000 ? `${Math.round(value / 1000)}k` : text
}

function listText({ showAll, localization }: FilterDefinition, values: string[]): string {
  const all = localization?.allOptionDefault ?? ALL
  if (showAll && values.includes(all)) return all
  return values.filter(value => value.trim()).join(', ') || ALL
}
