import { dayjs } from '@core/dates/dayjs'
import { createSelections, daysOnPage } from './calendar'

const day = (text: string) => dayjs(text)

test.each([
  ['2026-01-05', undefined, ['2026-01-05']],
  ['2026-01-05', '2026-01-05', ['2026-01-05']],
  ['2026-01-30', '2026-02-01T23:59:59.999', ['2026-01-30', '2026-01-31', '2026-02-01']],
  ['2026-01-01T14:00', '2026-01-03T09:00', ['2026-01-01', '2026-01-02']],
  ['2026-01-05', '2026-01-03', []]
])('from %s to %s, the days %p are selected', (start, end, days) => {
  const selections = createSelections(day(start), end ? day(end) : undefined)
  expect(Object.keys(selections)).toEqual(days)
  expect(days.filter(name => selections[name]?.isStartingDay)).toEqual(days.slice(0, 1))
  expect(days.filter(name => selections[name]?.isEndingDay)).toEqual(days.slice(-1))
})

test.each([
  ['2026-02-14', 28, '2026-02-01', '2026-02-28'],
  ['2026-04-30', 35, '2026-03-29', '2026-05-02'],
  ['2026-12-01', 35, '2026-11-29', '2027-01-02'],
  ['2026-08-01', 42, '2026-07-26', '2026-09-05']
])('the page of %s has %d days, from %s to %s', (date, count, first, last) => {
  const days = daysOnPage(day(date)).map(each => each.format('YYYY-MM-DD'))
  expect([days.length, days[0], days.at(-1)]).toEqual([count, first, last])
  expect(new Set(days).size).toBe(count)
})
