import { FilterCategory, type LeadFilterState, LeadStatusFilter } from '../../../base/constants/leads'

/** One option of the filter screen. */
export interface FilterItem {
  key: FilterCategory
  value: string
  checked?: boolean
  index?: number
  sectionIndex?: number
}

export interface FilterSection<Item extends FilterItem = FilterItem> {
  data: readonly (Item | false | null | undefined)[]
}

type Filters = Partial<LeadFilterState>

const isAll = (value: string) => value.includes('READ') && value.includes('NEW')

/** Returns the values of a category. One filter may stand for several values, separated by commas. */
export const valuesOf = (filters: Filters, category: FilterCategory): string[] =>
  (filters[category] ?? []).flatMap(value => value.split(',')).map(value => value.trim())

/** Whether a quick filter is shown as active. */
export function setQuickFilterState({ key, value, filters }: { key: FilterCategory; value: string; filters: Filters }) {
  const values = valuesOf(filters, key)
  // "All leads" includes "NEW", but isn't the unread filter.
  if (key === FilterCategory.Status && value === LeadStatusFilter.Unread && values.includes('READ')) return false
  return values.includes(value)
}

/** Removes the options that this agent doesn't have. */
const availableItems = <Item extends FilterItem>({ data }: FilterSection<Item>): Item[] =>
  data.flatMap(item => (item ? [item] : []))

/** Adds its position to each option. */
export const IndexingData = <Item extends FilterItem, Section extends FilterSection<Item>>(
  sections: readonly Section[]
) =>
  sections.map((section, sectionIndex) => ({
    ...section,
    data: availableItems<Item>(section).map((item, index) => ({ ...item, index, sectionIndex }))
  }))

export const mapCheckedState = <Item extends FilterItem, Section extends FilterSection<Item>>(
  sections: readonly Section[],
  filters: Filters
) =>
  sections.map(section => ({
    ...section,
    data: availableItems<Item>(section).map(item => ({
      ...item,
      checked: (filters[item.key] ?? []).includes(item.value)
    }))
  }))

export function mapCheckedItemsToFilters(sections: readonly FilterSection[]): Filters {
  const filters: Partial<Record<FilterCategory, string[]>> = {}
  for (const { key, value, checked } of sections.flatMap(availableItems)) {
    filters[key] ??= []
    if (checked) filters[key].push(value)
  }
  return filters
}

export const noFilterSelected = (sections: readonly FilterSection[]): boolean =>
  !sections.flatMap(availableItems).some(({ checked }) => checked)

export const filtersEmpty = (filters: Filters): boolean => Object.values(filters).every(values => values.length === 0)

/** Number of selected values. "All leads" doesn't count. */
export const totalFilterCount = (filters: Filters): number =>
  Object.values(filters).reduce((total, values) => total + (values.some(isAll) ? 0 : values.length), 0)
