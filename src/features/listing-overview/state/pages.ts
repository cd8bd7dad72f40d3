import type { Result } from '@core/results/Result'
import { concat, defer, EMPTY, exhaustMap, map, type Observable, of, startWith } from 'rxjs'

/** What has been fetched so far of a list that comes in pages. */
export interface Pages<Item> {
  /** Of the newest request. */
  status: Result<unknown>['status']
  items: Item[]
  /** Of all pages together, as far as the service tells. */
  total: number
  hasMore: boolean
}

export interface Page<Item> {
  items: Item[]
  total: number
  hasMore: boolean
}

export const noPages: Pages<never> = { status: 'loading', items: [], total: 0, hasMore: true }

/** Items may have moved to a later page since the one before was fetched. Each stands once, where it came first. */
function merge<Item>(before: Item[], next: Item[], idOf: (item: Item) => string): Item[] {
  const items = new Map(before.map(item => [idOf(item), item]))
  for (const item of next) items.set(idOf(item), item)
  return [...items.values()]
}

/** Fetches the first page at once, and one more at each request. A page that failed is asked for again. */
export const followPages = <Item>(
  fetchPage: (page: number) => Observable<Result<Page<Item>>>,
  requests: Observable<unknown>,
  idOf: (item: Item) => string
): Observable<Pages<Item>> =>
  defer(() => {
    let pages: Pages<Item> = noPages
    let next = 1
    const add = (result: Result<Page<Item>>) => {
      if (result.status !== 'success') return { ...pages, status: result.status }
      next += 1
      const { items, total, hasMore } = result.data
      return { status: result.status, items: merge(pages.items, items, idOf), total, hasMore }
    }
    const keep = (newest: Pages<Item>) => {
      pages = newest
      return newest
    }
    return requests.pipe(
      startWith(undefined),
      exhaustMap(() => {
        if (!pages.hasMore) return EMPTY
        return concat(of({ ...pages, status: 'loading' as const }), fetchPage(next).pipe(map(add))).pipe(map(keep))
      })
    )
  })
