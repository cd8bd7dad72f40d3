import { referenceData } from '../codes/referenceData'
import { init } from '../texts/init'
import { get } from './get'
import {
  displayBoolValue,
  expiredDateFormat,
  getActionDateLabel,
  getDisplayAgentName,
  getDisplayAreaText,
  getDisplayPriceText,
  getFeaturesNumberDisplay,
  getPrice,
  isLCv3Listing
} from './listingLabels'

beforeAll(init)

test.each([
  [{ status: { code: 2 } }, 'status.code', 2],
  [{ status: null }, 'status.code', '-'],
  [{}, 'status.code', '-'],
  [undefined, 'status', '-'],
  [{ count: 0 }, 'count', '-'],
  [{ facilities: [{ description: 'Pool' }, { description: 'Gym' }] }, 'facilities', 'Pool, Gym'],
  [{ facilities: [] }, 'facilities', '-']
])('of %j, "%s" is %s', (record, path, expected) => expect(get(record, path)).toBe(expected))

test.each([
  [true, false, 'Yes'],
  [false, true, 'No'],
  ['-', false, 'No'],
  ['-', true, '-'],
  [undefined, true, '-']
])('%s (showsDash: %s) reads %s', (value, showsDash, text) => expect(displayBoolValue(value, showsDash)).toBe(text))

test('rooms, names and date labels are formatted', () => {
  expect([-10, '-10', 3, '-'].map(getFeaturesNumberDisplay)).toEqual(['10+', '10+', '3', '-'])
  expect(isLCv3Listing({ config: { createdVersion: 3 } })).toBe(true)
  expect(isLCv3Listing({ config: { createdVersion: '3' } })).toBe(false)
  expect(getDisplayAgentName({ fullName: { en_GB: '' } })).toBe('-')
  expect(getActionDateLabel({ status: { code: referenceData.statusCodes.offline } })).toBe('Offline on')
  expect(getActionDateLabel({ status: { code: referenceData.statusCodes.draft } })).toBeUndefined()
})

test('a listing expires today, or in a number of days', () => {
  jest.useFakeTimers({ now: new Date('2026-01-05T23:30:00+08:00') })
  expect(expiredDateFormat('2026-01-06 00:10:00')).toBe('1 day, 6 Jan 2026')
  expect(expiredDateFormat('2026-01-15')).toBe('10 days, 15 Jan 2026')
  expect(['2026-01-05', '2025-12-01', '-', null].map(expiredDateFormat)).toEqual(['Today', 'Today', '-', '-'])
  jest.useRealTimers()
})

const sides = { width: 20, length: 80 }
test.each([
  [1, '-', '-', '-'],
  [1, 1200, { width: 20 }, '1,200 sq.ft'],
  [1, '-', sides, '20 x 80'],
  [1, 1200, sides, '1,200 sq.ft, 20 x 80'],
  [2, 3, undefined, '3 acres']
] as const)('an area in unit %s: %s with %j', (code, area, dimensions, text) =>
  expect(getDisplayAreaText(code, area, dimensions)).toBe(text)
)

test('prices are formatted', () => {
  expect(getDisplayPriceText(1250000)).toBe('RM 1,250,000')
  const both = { salePrice: { fixed: 900000 }, rentPrice: { fixed: 2500 } }
  expect(getPrice({ ...both, status: { code: 1 } })).toBe('RM 900,000 | RM 2,500')
  expect(getPrice({ ...both, status: { code: 2 } })).toBeUndefined()
  expect(getPrice({ salePrice: null, rentPrice: { fixed: 0 } })).toBe('RM 0')
  expect(getPrice({})).toBeUndefined()
})
