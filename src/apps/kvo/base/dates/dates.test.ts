import { BuildProfile } from '@platform/BuildProfile'
import { inMarket } from '@sandbox/testing/inMarket'

const load = () => require('./formats') as typeof import('./formats')
const dates = inMarket(BuildProfile.Singapore, load)
const evening = new Date(2024, 2, 15, 20, 24)
const seconds = evening.getTime() / 1000

afterEach(() => jest.useRealTimers())

test.each([
  ['th', 'th', 'DD-MM-YYYY', '15-03-2567'],
  ['th', '', 'DD-MM-YYYY', '15-03-2567'],
  ['th', 'en', 'DD-MM-YYYY', '15-03-2024'],
  ['sg', 'th', 'DD-MM-YYYY', '15-03-2024'],
  ['th', 'th', 'HHmm DD-MM', '2024 15-03'],
  ['th', 'th', 'HHmm YYYY', '2024 2567']
] as const)('in the market %s the language "%s" reads %s as %s', (market, locale, pattern, text) => {
  expect(inMarket(market, load).formatISODateForCurrentLocale(evening, pattern, locale)).toBe(text)
})

test('texts of services are read as local time, and days that go back to services stay Gregorian', () => {
  const { dashedDateFormat, timestampDateFormat, formatISODateForCurrentLocale } = inMarket('th', load)
  expect(formatISODateForCurrentLocale('2026-01-05 14:30:00', 'D HH:mm')).toBe('5 14:30')
  expect(dashedDateFormat(evening)).toBe('15-03-2024')
  expect(timestampDateFormat(evening.getTime())).toMatch(/ 2024$/)
})

test('hours are named after the time, and only there', () => {
  const { toHumanReadableDate, isoDateStringToHumanReadableDate } = dates
  expect(toHumanReadableDate(seconds, 'en', undefined, 'hours')).toBe('15 Mar 2024, 20:24 hours')
  expect(toHumanReadableDate(seconds, 'en', 'D MMM', 'hours')).toBe('15 Mar')
  expect(isoDateStringToHumanReadableDate('2024-03-15T20:24:00', 'en')).toBe('15 Mar 2024, 20:24 ')
})

test('what is empty or cannot be read', () => {
  expect([0, null, undefined].map(value => dates.toHumanReadableDate(value))).toEqual([0, null, undefined])
  expect(['', 'soon', null].map(value => dates.isoDateStringToHumanReadableDate(value))).toEqual([null, null, null])
  expect([dates.formatSimpleDayMonth(null), dates.timestampDateFormat(0)]).toEqual([null, null])
  expect([dates.formatDateToDayMonth('soon'), dates.dashedDateFormat('0000-00-00')]).toEqual(['', ''])
})

test('a week from now is told by the clocks of the market', () => {
  jest.useFakeTimers({ now: Date.UTC(2024, 2, 15, 16, 24) })
  expect(dates.getSevenDaysFromNow('en', 'dddd, HH:mm', 'hours')).toBe('Saturday, 00:24 hours')
  expect(inMarket('th', load).getSevenDaysFromNow('en', 'D HH:mm')).toBe('22 23:24 ')
})

test('what services tell is a moment of the market, unless it names a zone', () => {
  const { readMarketTime } = inMarket('sg', () => require('./marketTime') as typeof import('./marketTime'))
  expect(readMarketTime('2024-03-22T00:24:00')?.toISOString()).toBe('2024-03-21T16:24:00.000Z')
  expect(readMarketTime('2024-03-22T00:24:00+09:00')?.toISOString()).toBe('2024-03-21T15:24:00.000Z')
  expect(readMarketTime(undefined)).toBeUndefined()
})

test('times count from now', () => {
  jest.useFakeTimers({ now: evening })
  const { getSecondsUntilEndOfDate } = require('./getSecondsUntilEndOfDate')
  expect(getSecondsUntilEndOfDate('2024-03-15')).toBe(3 * 3600 + 35 * 60 + 59)
  expect(getSecondsUntilEndOfDate('2024-03-14')).toBeLessThan(0)
})
