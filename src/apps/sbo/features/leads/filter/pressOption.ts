import type { FilterOption } from '../../../stores/leads/filterOptions'

const ALL = 'all'

/**
 * Returns the options after a press. An option with the ID "all" clears the others, and is selected when none or all of
 * them are.
 */
export function pressOption(options: readonly FilterOption[], pressed: string): FilterOption[] {
  const flipped = options.map(option => (option.id === pressed ? { ...option, checked: !option.checked } : option))
  if (!options.some(({ id }) => id === ALL)) return flipped
  const others = flipped.filter(({ id }) => id !== ALL)
  const isAll = pressed === ALL || new Set(others.map(({ checked }) => checked)).size < 2
  return flipped.map(option => ({ ...option, checked: option.id === ALL ? isAll : !isAll && option.checked }))
}
