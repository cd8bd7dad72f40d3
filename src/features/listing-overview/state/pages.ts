import { type Result, success } from '@core/results/Result'
import {
  concat,
  defer,
  EMPTY,
  exhaustMap,
  finalize,
  map,
  type Observable,
  of,
  ReplaySubject,
  startWith,
  switchMap,
  takeLast
} from 'rxjs'

/** What has been fetched so far of a list that comes in pages. */
export interface Pages<Item> {
  /** Of the newest request. */
  status: Result<unknown>['status']
  items: Item[]
  /** Of all pages together, if the service tells. */
  total?: number
  hasMore: boolean
  /** The number of the page that follows. */
  next: number
}

export interface Page<Item> {
  items: Item[]
  total?: number
  hasMore: boolean
}

export const noPages: Pages<never> = { status: 'loading', items: [], hasMore: true, next: 1 }

/** Items may have moved to a later page since the one before was fetched. Each stands once, where it came first. */
function merge<Item>(before: Item[], next: Item[], idOf: (item: Item) => string): Item[] {
  const items = new Map(before.map(item => [idOf(item), item]))
  for (const item of next) items.set(idOf(item), item)
  return [...items.values()]
}

/** Without a total, a page that brings nothing new is the last. */
function append<Item>(before: Item[], { total, ...page }: Page<Item>, idOf: (item: Item) => string): Page<Item> {
  const items = merge(before, page.items, idOf)
  return { items, total, hasMore: page.hasMore && (total !== undefined || items.length > before.length) }
}

/** Fetches pages up to the last that is wanted, as a single one. */
function fetchPages<Item>(
  fetchPage: FetchPage<Item>,
  last: number,
  idOf: (item: Item) => string
): Observable<Result<Page<Item>>> {
  const fetchFrom = (number: number, before: Item[]): Observable<Result<Page<Item>>> =>
    fetchPage(number).pipe(
      takeLast(1),
      switchMap(result => {
        if (result.status !== 'success') return of(result)
        const page = append(before, result.data, idOf)
        return page.hasMore && number < last ? fetchFrom(number + 1, page.items) : of(success(page))
      })
    )
  return fetchFrom(1, [])
}

type FetchPage<Item> = (page: number) => Observable<Result<Page<Item>>>

/**
 * Fetches the first page at once, and one more at each request. A page that failed is asked for again. What is given as
 * shown is fetched anew instead, as far as it went, and stays until all of it is there.
 */
export const followPages = <Item>(
  fetchPage: FetchPage<Item>,
  requests: Observable<unknown>,
  idOf: (item: Item) => string,
  shown: Pages<Item> = noPages
): Observable<Pages<Item>> =>
  defer(() => {
    let pages = shown
    const keep = (newest: Pages<Item>) => {
      pages = newest
      return newest
    }
    const add = (result: Result<Page<Item>>) => {
      if (result.status !== 'success') return { ...pages, status: result.status }
      return { status: result.status, ...append(pages.items, result.data, idOf), next: pages.next + 1 }
    }
    const fetchNext = () => {
      if (!pages.hasMore) return EMPTY
      return concat(of({ ...pages, status: 'loading' as const }), fetchPage(pages.next).pipe(map(add))).pipe(map(keep))
    }
    if (shown.next === 1) return requests.pipe(startWith(undefined), exhaustMap(fetchNext))

    // The next page may have been on its way.
    const isWhole = shown.status === 'success'
    const last = isWhole ? shown.next - 1 : shown.next
    const renewed = fetchPages(fetchPage, last, idOf).pipe(
      map(result =>
        keep(
          result.status === 'success'
            ? { status: result.status, ...result.data, next: last + 1 }
            : { ...shown, status: isWhole ? 'success' : 'failure' }
        )
      )
    )
    // A list tells only once that its end is in sight.
    const asked = new ReplaySubject<unknown>(1)
    const listening = requests.subscribe(asked)
    return concat(of(shown), renewed, asked.pipe(exhaustMap(fetchNext))).pipe(finalize(() => listening.unsubscribe()))
  })
