import { endWithListing, lastDay } from './durationText'

afterEach(() => jest.useRealTimers())

test.each([
  [undefined, '12 Mar 2026'],
  [new Date('2026-03-08T09:00:00Z'), '08 Mar 2026'],
  [new Date('2026-05-01T09:00:00Z'), '12 Mar 2026']
])('with a listing until %s, seven days from the market’s today end on %s', (expiry, end) => {
  // Daylight saving time begins in America during these days (`TZ=America/New_York`).
  jest.useFakeTimers({ now: new Date('2026-03-05T16:30:00Z') })
  expect(endWithListing(7, { locale: 'en' }, expiry && expiry.getTime() / 1000)).toBe(end)
  expect(lastDay(7, { locale: 'en' })).toBe('12 Mar 2026')
})
