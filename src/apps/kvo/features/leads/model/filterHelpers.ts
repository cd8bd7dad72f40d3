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

/** Returns whether a quick filter is active. Doesn't set anything, despite the name. */
export function setQuickFilterState({ key, value, filters }: { key: FilterCategory; value: string; filters: Filters }) {
  const values = valuesOf(filters, key)
  // The option for all leads selects "NEW" and "READ". The unread filter is only active if "NEW" is selected alone.
  if (key === FilterCategory.Status && value === LeadStatusFilter.Unread && values.includes('READ')) return false
  return values.includes(value)
}

/** Returns a section's options without the empty entries, which stand for options that this agent can't use. */
const availableItems = <Item extends FilterItem>({ data }: FilterSection<Item>): Item[] =>
  data.flatMap(item => (item ? [item] : []))

/** Adds the index of the section, and the index within the section, to each option. */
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
