import type { ListGroup } from '../sections/mappings'

export interface ItemInfo {
  /** A group as a whole, or one text in it. */
  type: 'master' | 'child'
  category: ListGroup
  /** All texts of the group. */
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

/** The selection after a press on one text of a group. Two groups are never chosen together. */
export function handleChildItemSelection(
  value: string,
  wasSelected: boolean,
  selection: readonly string[],
  { category, children }: ItemInfo,
  data: readonly ListGroup[]
): string[] {
  const own = [category.item, ...children]
  if (wasSelected) return selection.filter(each => !own.includes(each))
  const known = data.flatMap(({ item, sublist = [] }) => [item, ...sublist.map(each => each.item)])
  const other = children.find(each => each !== value)
  const isLastOfTwo = children.length === 2 && selection.includes(category.item) && selection.includes(other ?? '')
  return isLastOfTwo ? own : [...selection.filter(each => !known.includes(each)), value]
}
