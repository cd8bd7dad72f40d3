import { endWithListing } from './durationText'

afterEach(() => jest.useRealTimers())

test.each([
  [undefined, '11 Jan 2026'],
  [new Date(2026, 0, 8, 9), '8 Jan 2026'],
  [new Date(2026, 2, 1), '11 Jan 2026']
])('with a listing until %s, seven days end on %s', (expiry, end) => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 12) })
  expect(endWithListing(7, { locale: 'en' }, expiry && expiry.getTime() / 1000)).toBe(end)
})
