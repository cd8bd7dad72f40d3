import type { FilterOption } from '../../../stores/leads/filterOptions'

const ALL = 'all'

/**
 * Toggles a filter option, and returns all options. "all" deselects the others, and is selected itself when none or all
 * of the others are selected.
 */
export function pressOption(options: readonly FilterOption[], pressed: string): FilterOption[] {
  const flipped = options.map(option => (option.id === pressed ? { ...option, checked: !option.checked } : option))
  if (!options.some(({ id }) => id === ALL)) return flipped
  const others = flipped.filter(({ id }) => id !== ALL)
  const isAll = pressed === ALL || new Set(others.map(({ checked }) => checked)).size < 2
  return flipped.map(option => ({ ...option, checked: option.id === ALL ? isAll : !isAll && option.checked }))
}
