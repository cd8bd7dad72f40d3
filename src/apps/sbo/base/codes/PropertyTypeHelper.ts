import type { ReferenceEntry } from './ReferenceEntry'

type List = readonly ReferenceEntry[]
type Group = 'Residential' | 'Commercial' | 'Industrial' | 'Agriculture'

/** A divider or a title between the rows of a picker. */
export type Marker = { type: 'divider'; description: null } | { type: 'title'; description: string }
export type PickerRow = string | Marker
export type TypeRow = Marker | { description: string; code?: number }

const ALL = 'All'
const groups: Group[] = ['Residential', 'Commercial', 'Industrial', 'Agriculture']
/** Code of options such as "Any", which come before the property types. */
const LEADING = -1

const divider = (): Marker => ({ type: 'divider', description: null })
const title = (group: string): Marker => ({ type: 'title', description: group.toUpperCase() })

const entriesOf = (list: List, group: string) => list.filter(({ parent }) => parent?.description === group)
const section = (list: List, group: Group): PickerRow[] => [
  title(group),
  ...entriesOf(list, group).map(({ description }) => description)
]
const sections = (list: List, groupsToShow: Group[]) =>
  groupsToShow.flatMap((group, index) => (index === 0 ? section(list, group) : [divider(), ...section(list, group)]))

function leading(list: List): PickerRow[] {
  const rows = list.filter(({ code }) => code === LEADING).map(({ description }) => description)
  return rows.length > 0 ? [...rows, divider()] : []
}

/** Turns property types into the rows of a picker, and rows back into codes. */
export const PropertyTypeHelper = {
  getAllItems: (list: List): PickerRow[] => [ALL, divider(), ...sections(list, groups)],

  getResidentialItems: (list: List): PickerRow[] => [...leading(list), ...sections(list, ['Residential'])],

  getCommercialItems: (list: List): PickerRow[] => [...leading(list), ...sections(list, groups.slice(1))],

  getItemsByType: (list: List, group: string): (string | TypeRow)[] => [
    ...leading(list),
    title(group),
    ...entriesOf(list, group).map(({ description, code }) => ({ description, ...(code !== 0 && { code }) }))
  ],

  getCodeFromDescription: (list: List, description: string): number | null =>
    list.find(entry => entry.description === description)?.code ?? null,

  getDescriptionFromCode: (list: List, code: number): string | null =>
    list.find(entry => entry.code === code)?.description ?? null,

  getParentCodeFromDescription: (list: List, description: string): number | null =>
    list.find(entry => entry.description === description)?.parent?.code ?? null,

  getIndexFromDescription: (rows: readonly PickerRow[], text: string): number => rows.indexOf(text)
}
