import { endWithListing, lastDay } from './durationText'

afterEach(() => jest.useRealTimers())

test.each([
  [undefined, '12 Jan 2026'],
  [new Date('2026-01-08T09:00:00Z'), '8 Jan 2026'],
  [new Date('2026-03-01T09:00:00Z'), '12 Jan 2026']
])('with a listing until %s, seven days from the market’s today end on %s', (expiry, end) => {
  jest.useFakeTimers({ now: new Date('2026-01-05T20:00:00Z') })
  expect(endWithListing(7, { locale: 'en' }, expiry && expiry.getTime() / 1000)).toBe(end)
  expect(lastDay(7, { locale: 'en' })).toBe('12 Jan 2026')
})
