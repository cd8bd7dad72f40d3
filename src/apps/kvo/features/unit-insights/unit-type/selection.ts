import { IntentType } from '../data/choices'
import type { ListGroup } from '../sections/mappings'

interface ItemInfo {
  /** A whole group, or one option in it. */
  type: 'master' | 'child'
  category: ListGroup
  /** All options of the group. */
  children: string[]
}

export function findItemInfo(value: string, data: readonly ListGroup[]): ItemInfo | undefined {
  for (const category of data) {
    const children = (category.sublist ?? []).map(({ item }) => item)
    if (category.item === value) return { type: 'master', category, children }
    if (children.includes(value)) return { type: 'child', category, children }
  }
  return undefined
}

/** Returns the selection after a press on an option in a group. Options of two groups are never selected together. */
export function handleChildItemSelection(
  value: string,
  wasSelected: boolean,
  selection: readonly string[],
  { category, children }: ItemInfo,
  data: readonly ListGroup[]
): string[] {
  const groupItems = [category.item, ...children]
  if (wasSelected) return selection.filter(each => !groupItems.includes(each))
  const allItems = data.flatMap(({ item, sublist = [] }) => [item, ...sublist.map(each => each.item)])
  const other = children.find(each => each !== value)
  const isLastOfTwo = children.length === 2 && selection.includes(category.item) && selection.includes(other ?? '')
  return isLastOfTwo ? groupItems : [...selection.filter(each => !allItems.includes(each)), value]
}

/** Returns the selection after a press on any group or option. */
export function handleHierarchicalSelection(
  value: string,
  selection: readonly string[],
  data: readonly ListGroup[]
): string[] {
  const info = findItemInfo(value, data)
  if (!info) return [...selection]
  const wasSelected = selection.includes(value)
  if (info.type === 'child') return handleChildItemSelection(value, wasSelected, selection, info, data)
  return wasSelected ? [] : [value, ...info.children]
}

const isGroupSelected = ({ sublist = [] }: ListGroup, selection: readonly string[]) =>
  sublist.every(({ item }) => selection.includes(item))

/** Returns whether a selection is empty, one option, or one whole group. */
export function isValidHierarchicalSelection(selection: readonly string[], data: readonly ListGroup[]): boolean {
  if (selection.length === 0) return true
  const [group, ...others] = data.filter(({ item }) => selection.includes(item))
  if (!group) return selection.length === 1
  const groupItems = [group.item, ...(group.sublist ?? []).map(({ item }) => item)]
  return (
    others.length === 0 && isGroupSelected(group, selection) && selection.every(value => groupItems.includes(value))
  )
}

/** Returns whether exactly one group is selected, with all its options. */
export function isAllSubOptionsSelected(selection?: readonly string[], data?: readonly ListGroup[]): boolean {
  const groups = data?.filter(({ item }) => selection?.includes(item)) ?? []
  return groups.length === 1 && isGroupSelected(groups[0]!, selection!)
}

/** Returns the text of the unit type dropdown. */
export function getDisplayText(selection: readonly string[], intent: string, data?: readonly ListGroup[]): string {
  const [first] = selection
  if (first === undefined) return 'Select unit type'
  if (intent === IntentType.Rent && /^\d+$/.test(first)) {
    const count = Number(first)
    return count === 1 ? '1 Bedroom' : `${count} Bedrooms`
  }
  const whole =
    intent === IntentType.Sale && data?.find(each => each.sublist?.length && isGroupSelected(each, selection))
  return whole ? whole.item : first
}
