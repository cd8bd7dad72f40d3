import { query as findAll, type JsonValue } from 'jsonpath-rfc9535'
import { type ReferenceItem, type ReferenceOption, toOption } from './ReferenceOption'
import { StoredTable } from './StoredTable'
import { ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY } from './storageKeys'

type CodeLists = Record<string, ReferenceItem[] | undefined>

const table = new StoredTable<CodeLists>(ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY, 'Could not getListingReferences')

/**
 * Looks up the labels and options of listing fields by key. A key such as "propertyTypes.N" consists of the name of a
 * list, followed by the codes on the path to an entry.
 */
export class ListingReferenceData {
  async getReferenceDataLabel(key: string): Promise<string> {
    const [name = '', ...codes] = key.split('.')
    const last = codes.pop()
    const description = itemsAt(await table.read(), [name, ...codes])?.find(({ code }) => code === last)?.description
    if (description === undefined) throw new Error(`Could not find any description with ${key}`)
    return description
  }

  async getAllReferenceDataChildrenFor(key: string, depth = 1): Promise<ReferenceOption[]> {
    return flatten(itemsAt(await table.read(), key.split('.')) ?? [], depth)
  }

  async getAllReferenceDataChildrenByQuery(query: string): Promise<ReferenceOption[]> {
    const [found] = findAll((await table.read()) as unknown as JsonValue, query)
    const children = (found as { children?: ReferenceItem[] } | null | undefined)?.children
    if (!children) throw new Error(`Could not get any childrens with query ${query}`)
    return children.map(toOption)
  }

  getListingReferences(): Promise<CodeLists> {
    return table.read()
  }
}

function itemsAt(lists: CodeLists, [name = '', ...codes]: string[]): ReferenceItem[] | undefined {
  let items = Object.hasOwn(lists, name) ? lists[name] : undefined
  for (const searchedCode of codes) items = items?.find(({ code }) => code === searchedCode)?.children
  return items
}

const flatten = (items: ReferenceItem[], depth: number): ReferenceOption[] =>
  items.flatMap(item => (depth > 1 && item.children ? flatten(item.children, depth - 1) : toOption(item)))
