import type { FilterOption, FilterState } from './filterOptions'
import type { LeadListVariables } from './leadQueries'

export const checkedValues = (options: readonly FilterOption[]) =>
  options.filter(({ checked }) => checked).map(({ value }) => value)

export const parseSelectedCheckboxValue = (options: readonly FilterOption[]): string => checkedValues(options).join()

/** All of them come to the same as none. */
export function parseCheckboxValueSingleSelect(options: readonly FilterOption[]): string | undefined {
  const values = checkedValues(options)
  return values.length > 0 && values.length < options.length ? values.join() : undefined
}

/** Without what carries nothing. */
export const getRawValues = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined && value !== null && value !== '')
  ) as Partial<T>

/** What the service is asked for. */
export const filterParamsOf = (filters: FilterState): LeadListVariables =>
  getRawValues({
    leadQuality: parseSelectedCheckboxValue(filters.leadQuality),
    leadType: parseSelectedCheckboxValue(filters.leadType),
    role: parseCheckboxValueSingleSelect(filters.role),
    source: parseSelectedCheckboxValue(filters.source),
    unread: filters.unread ? 'NEW' : undefined
  })

/** How many choices narrow the list. */
export const calFilterCounter = ({ leadQuality, leadType, role, source, unread }: FilterState): number =>
  [leadQuality, leadType, source].flatMap(checkedValues).length +
  (parseCheckboxValueSingleSelect(role) ? 1 : 0) +
  (unread ? 1 : 0)
