import { BuildProfile } from '@platform/build/BuildProfile'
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
] as const)('in the market %s, the language "%s" formats %s as %s', (market, locale, pattern, text) => {
  expect(inMarket(market, load).formatISODateForCurrentLocale(evening, pattern, locale)).toBe(text)
})

test('reads services’ dates as local time, and sends Gregorian years back', () => {
  const { dashedDateFormat, timestampDateFormat, formatISODateForCurrentLocale } = inMarket('th', load)
  expect(formatISODateForCurrentLocale('2026-01-05 14:30:00', 'D HH:mm')).toBe('5 14:30')
  expect(dashedDateFormat(evening)).toBe('15-03-2024')
  expect(timestampDateFormat(evening.getTime())).toMatch(/ 2024$/)
})

test('adds the word for hours only after a time', () => {
  const { toHumanReadableDate, isoDateStringToHumanReadableDate } = dates
  expect(toHumanReadableDate(seconds, 'en', undefined, 'hours')).toBe('15 Mar 2024, 20:24 hours')
  expect(toHumanReadableDate(seconds, 'en', 'D MMM', 'hours')).toBe('15 Mar')
  expect(isoDateStringToHumanReadableDate('2024-03-15T20:24:00', 'en')).toBe('15 Mar 2024, 20:24 ')
})

test('returns no text for empty and invalid dates', () => {
  expect([0, null, undefined].map(value => dates.toHumanReadableDate(value))).toEqual([0, null, undefined])
  expect(['', 'soon', null].map(value => dates.isoDateStringToHumanReadableDate(value))).toEqual([null, null, null])
  expect([dates.formatSimpleDayMonth(null), dates.timestampDateFormat(0)]).toEqual([null, null])
  expect([dates.formatDateToDayMonth('soon'), dates.dashedDateFormat('0000-00-00')]).toEqual(['', ''])
})

test('formats a week from now in the market’s time zone', () => {
  jest.useFakeTimers({ now: Date.UTC(2024, 2, 15, 16, 24) })
  expect(dates.getSevenDaysFromNow('en', 'dddd, HH:mm', 'hours')).toBe('Saturday, 00:24 hours')
  expect(inMarket('th', load).getSevenDaysFromNow('en', 'D HH:mm')).toBe('22 23:24 ')
})

test('reads times in the market’s time zone unless they name another', () => {
  const { readMarketTime } = inMarket('sg', () => require('./marketTime') as typeof import('./marketTime'))
  expect(readMarketTime('2024-03-22T00:24:00')?.toISOString()).toBe('2024-03-21T16:24:00.000Z')
  expect(readMarketTime('2024-03-22T00:24:00+09:00')?.toISOString()).toBe('2024-03-21T15:24:00.000Z')
  expect(readMarketTime(undefined)).toBeUndefined()
})

test('counts the seconds until the end of a day', () => {
  jest.useFakeTimers({ now: evening })
  const { getSecondsUntilEndOfDate } = require('./getSecondsUntilEndOfDate')
  expect(getSecondsUntilEndOfDate('2024-03-15')).toBe(3 * 3600 + 35 * 60 + 59)
  expect(getSecondsUntilEndOfDate('2024-03-14')).toBeLessThan(0)
})
