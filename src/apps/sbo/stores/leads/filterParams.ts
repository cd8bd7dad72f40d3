import type { FilterOption, FilterState } from './filterOptions'
import type { LeadListVariables } from './leadQueries'

export const checkedValues = (options: readonly FilterOption[]) =>
  options.filter(({ checked }) => checked).map(({ value }) => value)

export const parseSelectedCheckboxValue = (options: readonly FilterOption[]): string => checkedValues(options).join()

/** Returns the values of the selected options. Undefined if all are selected, which means the same as none. */
export function parseCheckboxValueSingleSelect(options: readonly FilterOption[]): string | undefined {
  const values = checkedValues(options)
  return values.length > 0 && values.length < options.length ? values.join() : undefined
}

/** Removes all properties that are undefined, null or an empty string. */
export const getRawValues = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined && value !== null && value !== '')
  ) as Partial<T>

export const filterParamsOf = (filters: FilterState): LeadListVariables =>
  getRawValues({
    leadQuality: parseSelectedCheckboxValue(filters.leadQuality),
    leadType: parseSelectedCheckboxValue(filters.leadType),
    role: parseCheckboxValueSingleSelect(filters.role),
    source: parseSelectedCheckboxValue(filters.source),
    unread: filters.unread ? 'NEW' : undefined
  })

/** Returns the number of active filters, for the filter button. */
export const calFilterCounter = ({ leadQuality, leadType, role, source, unread }: FilterState): number =>
  [leadQuality, leadType, source].flatMap(checkedValues).length +
  (parseCheckboxValueSingleSelect(role) ? 1 : 0) +
  (unread ? 1 : 0)
