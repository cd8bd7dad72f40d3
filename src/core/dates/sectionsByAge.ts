import { dayjs } from './dayjs'
import { type DateValue, readDate } from './readDate'

/** Maximum age of the items in a section, in days. */
const maxAge = {
  today: 0,
  yesterday: 1,
  last_seven_days: 7,
  last_thirty_days: 30,
  earlier: Number.POSITIVE_INFINITY
}
export type AgeSection = keyof typeof maxAge

const names = Object.keys(maxAge) as AgeSection[]

/** Groups items into sections by date, in their given order. Empty sections are left out. */
export function sectionsByAge<Item>(
  items: readonly Item[],
  dateOf: (item: Item) => DateValue | null | undefined
): { name: AgeSection; data: Item[] }[] {
  const today = dayjs().startOf('day')
  const sections = names.map(name => ({ name, data: [] as Item[] }))
  for (const item of items) {
    const day = readDate(dateOf(item))?.startOf('day')
    const age = day ? today.diff(day, 'day') : Number.POSITIVE_INFINITY
    sections.find(({ name }) => age <= maxAge[name])!.data.push(item)
  }
  return sections.filter(({ data }) => data.length > 0)
}
