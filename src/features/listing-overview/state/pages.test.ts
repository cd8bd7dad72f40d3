import { failure, type Result, success } from '@core/results/Result'
import { of, Subject } from 'rxjs'
import { followPages, type Page, type Pages } from './pages'

interface Row {
  id: string
  views: number
}

const page = (hasMore: boolean, ...items: [string, number][]): Result<Page<Row>> =>
  success({ items: items.map(([id, views]) => ({ id, views })), total: 3, hasMore })

test('a row that moves between pages stands once, and a page that failed is asked for again', () => {
  const answers = [page(true, ['a', 1], ['b', 1]), failure(new Error('late')), page(false, ['b', 2], ['c', 1])]
  const asked: number[] = []
  const more = new Subject<void>()
  let newest: Pages<Row> | undefined
  const fetchPage = (number: number) => {
    asked.push(number)
    return of(answers.shift()!)
  }
  followPages(fetchPage, more, ({ id }) => id).subscribe(pages => {
    newest = pages
  })
  const ids = () => newest?.items.map(({ id, views }) => `${id}${views}`).join(' ')

  expect([newest?.status, ids()]).toEqual(['success', 'a1 b1'])
  more.next()
  expect([newest?.status, ids()]).toEqual(['failure', 'a1 b1'])
  more.next()
  expect([newest?.status, ids()]).toEqual(['success', 'a1 b2 c1'])
  more.next()
  expect(asked).toEqual([1, 2, 2])
})
