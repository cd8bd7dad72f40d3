import { calculateTimeLeft, shouldShowSSDItem, tenureOf } from './ownership'

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 6, 15, 12) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['a day that is over', new Date(2026, 6, 14, 12), [0, 0, 0]],
  ['29 days', new Date(2026, 7, 13, 12), [0, 0, 29]],
  ['30 days, of a month with 31', new Date(2026, 7, 14, 12), [0, 0, 30]],
  ['40 days', new Date(2026, 7, 24, 12), [0, 1, 0]],
  ['a year', new Date(2027, 6, 15, 12), [1, 0, 0]],
  ['nearly two years', new Date(2028, 5, 14, 12), [1, 10, 0]]
])('%s ahead', (_, date, [years, months, days]) => {
  expect(calculateTimeLeft(date)).toEqual({ years, months, days })
})

test('shows the seller’s stamp duty until it ends', () => {
  expect(shouldShowSSDItem('ONGOING', '2026-08-04')).toBe(true)
  expect(shouldShowSSDItem('COMPLETE', '2026-08-04')).toBe(false)
  expect(shouldShowSSDItem('ONGOING', '2026-07-04')).toBe(false)
  expect(shouldShowSSDItem('ONGOING', undefined)).toBe(false)
})

test.each([
  ['99-year leasehold', 'leasehold'],
  ['Freehold', 'freehold'],
  ['unknown', undefined],
  [undefined, undefined]
])('the tenure "%s" is %s', (words, tenure) => {
  expect(tenureOf(words)).toBe(tenure)
})
