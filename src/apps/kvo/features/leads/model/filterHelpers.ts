import { FilterCategory, type LeadFilterState, LeadStatusFilter } from '../../../base/constants/leads'

/** One choice of the filter screen. */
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

/** Filters may stand for several values, with commas between them. */
export const valuesOf = (filters: Filters, category: FilterCategory): string[] =>
  (filters[category] ?? []).flatMap(value => value.split(',')).map(value => value.trim())

/** Whether a quick filter shows as chosen. */
export function setQuickFilterState({ key, value, filters }: { key: FilterCategory; value: string; filters: Filters }) {
  const values = valuesOf(filters, key)
  // All leads are shown, the unread ones among them.
  if (key === FilterCategory.Status && value === LeadStatusFilter.Unread && values.includes('READ')) return false
  return values.includes(value)
}

/** Without the choices that this agent does not have. */
const present = <Item extends FilterItem>({ data }: FilterSection<Item>): Item[] =>
  data.flatMap(item => (item ? [item] : []))

/** Tells every choice its place. */
export const IndexingData = <Item extends FilterItem, Section extends FilterSection<Item>>(
  sections: readonly Section[]
) =>
  sections.map((section, sectionIndex) => ({
    ...section,
    data: present<Item>(section).map((item, index) => ({ ...item, index, sectionIndex }))
  }))

export const mapCheckedState = <Item extends FilterItem, Section extends FilterSection<Item>>(
  sections: readonly Section[],
  filters: Filters
) =>
  sections.map(section => ({
    ...section,
    data: present<Item>(section).map(item => ({
      ...item,
      checked: (filters[item.key] ?? []).includes(item.value)
    }))
  }))

export function mapCheckedItemsToFilters(sections: readonly FilterSection[]): Filters {
  const filters: Partial<Record<FilterCategory, string[]>> = {}
  for (const { key, value, checked } of sections.flatMap(present)) {
    filters[key] ??= []
    if (checked) filters[key].push(value)
  }
  return filters
}

export const noFilterSelected = (sections: readonly FilterSection[]): boolean =>
  !sections.flatMap(present).some(({ checked }) => checked)

export const filtersEmpty = (filters: Filters): boolean => Object.values(filters).every(values => values.length === 0)

/** How many values are chosen. "All leads" is none. */
export const totalFilterCount = (filters: Filters): number =>
  Object.values(filters).reduce((total, values) => total + (values.some(isAll) ? 0 : values.length), 0)
