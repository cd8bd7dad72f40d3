import { dayjs } from '@core/dates/dayjs'
import { BuildProfile } from '@platform/build/BuildProfile'
import { inMarket } from '@sandbox/testing/inMarket'

const load = () => require('./autoRepost') as typeof import('./autoRepost')
const singapore = inMarket(BuildProfile.Singapore, load)
const thailand = inMarket(BuildProfile.Thailand, load)
const monday = dayjs('2026-01-05')

afterEach(() => jest.useRealTimers())

test('converts schedules to the screens’ format and back without losing a day or a time', () => {
  const { convertSchedules, convertSelectedSchedulesToSchedules, getSchedulesCount } = singapore
  const selected = convertSchedules([
    { days: [1, 3], times: ['09:00', '18:30'] },
    { days: [3], times: ['07:15'] },
    { days: [0], times: [] }
  ])
  expect(getSchedulesCount(selected)).toBe(5)
  expect(convertSelectedSchedulesToSchedules({ ...selected, TUESDAY: null })).toEqual([
    { days: [1], times: ['09:00', '18:30'] },
    { days: [3], times: ['09:00', '18:30', '07:15'] },
    { days: [0], times: [] }
  ])
})

test.each([
  ['2026-01-05T10:00', 0, '2026-01-05 12:00'],
  ['2026-01-05T18:00', 0, null],
  ['2026-01-05T10:00', 1, null],
  ['2026-01-05T10:00', 7, '2026-01-12 09:00']
])('at %s, the next repost %d days after that Monday is %s', (now, days, next) => {
  const schedules = [
    { days: [1], times: ['18:00', '09:00'] },
    { days: [2, 1], times: [] },
    { days: [1], times: ['12:00'] }
  ]
  const date = singapore.getNextScheduleDate({ schedules }, monday.add(days, 'day'), dayjs(now))
  expect(date?.format('YYYY-MM-DD HH:mm') ?? null).toBe(next)
  expect(singapore.getNextScheduleDate({}, monday, dayjs(now))).toBeNull()
})

test('only Thailand has default durations', () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 14) })
  const start = new Date(2026, 1, 1)
  const end = new Date(2026, 1, 2)
  expect(singapore.createDefaultDuration(0, start)).toBeNull()
  expect(singapore.createDefaultDuration(0, start, end)).toEqual({ 0: { start, end } })

  const endOf = (day: number) => new Date(2026, 0, day, 23, 59, 59, 999)
  const now = new Date()
  expect(thailand.createDefaultDuration(1)).toEqual({
    0: { start: now, end: endOf(11) },
    1: { start: now, end: endOf(11) },
    2: { start: now, end: new Date(2026, 1, 4, 23, 59, 59, 999) }
  })
  expect(thailand.createDefaultDuration()?.[1]).toEqual({ start: now, end: endOf(19) })
})

test.each([
  [14, 1, true],
  [30, 2, true],
  [7, 0, true],
  [0, 0, true],
  [null, 0, false],
  [undefined, 0, false]
])('a recurrence of %p selects tab %d', (recurring, tab, isRecurring) => {
  expect([singapore.getFocusedTabIndex(recurring), singapore.getIsRecurring(recurring)]).toEqual([tab, isRecurring])
})

test('finds the auto-repost among the products', () => {
  const products = [
    { productType: 'repost', autoRepostId: 1 },
    { productType: 'auto-repost', autoRepostId: 2 }
  ]
  expect([singapore.getAutoRepostId({ products }), singapore.getAutoRepostId({ products: null })]).toEqual([
    2,
    undefined
  ])
})
