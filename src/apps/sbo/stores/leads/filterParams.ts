import type { FilterOption, FilterState } from './filterOptions'
import type { LeadListVariables } from './leadQueries'

export const checkedValues = (options: readonly FilterOption[]) =>
  options.filter(({ checked }) => checked).map(({ value }) => value)

export const parseSelectedCheckboxValue = (options: readonly FilterOption[]): string => checkedValues(options).join()

/** Selecting all options is the same as selecting none. */
export function parseCheckboxValueSingleSelect(options: readonly FilterOption[]): string | undefined {
  const values = checkedValues(options)
  return values.length > 0 && values.length < options.length ? values.join() : undefined
}

/** Removes empty values. */
export const getRawValues = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined && value !== null && value !== '')
  ) as Partial<T>

/** Returns the query variables for the filters. */
export const filterParamsOf = (filters: FilterState): LeadListVariables =>
  getRawValues({
    leadQuality: parseSelectedCheckboxValue(filters.leadQuality),
    leadType: parseSelectedCheckboxValue(filters.leadType),
    role: parseCheckboxValueSingleSelect(filters.role),
    source: parseSelectedCheckboxValue(filters.source),
    unread: filters.unread ? 'NEW' : undefined
  })

/** Returns how many active filters to show on the filter button. */
export const calFilterCounter = ({ leadQuality, leadType, role, source, unread }: FilterState): number =>
  [leadQuality, leadType, source].flatMap(checkedValues).length +
  (parseCheckboxValueSingleSelect(role) ? 1 : 0) +
  (unread ? 1 : 0)
