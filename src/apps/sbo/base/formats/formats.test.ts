import { init } from '../texts/init'
import { DateFormatter } from './DateFormatter'
import { LocationFormatter } from './LocationFormatter'
import { NumberFormatter } from './NumberFormatter'

beforeAll(init)
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-01-31T12:00:00+08:00') }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2026-01-31 00:00:00.000000', 0],
  ['2026-02-02', 2],
  ['2026-02-01T16:00:00.000Z', 2],
  ['2026-02-01T15:59:59+00:00', 1],
  [new Date('2026-01-30T15:00:00Z'), -1],
  [undefined, Number.NaN],
  ['soon', Number.NaN]
])('%s is %s days away in Malaysia’s time zone, wherever the phone is', (date, days) => {
  expect(DateFormatter.remainingDays(date)).toBe(days)
})

test('a subscription is valid on its last day', () => {
  expect(DateFormatter.isSubscriptionExpired('2026-01-31')).toBe(false)
  expect(DateFormatter.isSubscriptionExpired('2026-01-30')).toBe(true)
  expect(DateFormatter.isDateBefore(DateFormatter.oneMonthAgo(), '2026-01-01')).toBe(true)
})

test('an upgrade can last longer than its listing', () => {
  const options = [{ selected: true, productDuration: 14 }, { productDuration: 60 }]
  expect(DateFormatter.productWithListingDate('2026-02-10', options)).toBe(true)
  expect(DateFormatter.productWithListingDate('2026-02-14', options)).toBe(false)
})

test('dates and times are formatted', () => {
  const date = new Date(2026, 2, 5, 15, 4)
  expect(DateFormatter.dateWith12HourTimeFormat(date)).toBe('5 Mar 2026, 3:04 PM')
  expect(DateFormatter.dateWith12HourTimeFormat(date, true)).toBe('3:04 PM')
  expect([DateFormatter.formatDate(null), DateFormatter.formatDate('soon')]).toEqual(['', ''])
  expect([DateFormatter.dayInMalaysia(null), DateFormatter.dayInMalaysia('soon')]).toEqual(['', ''])
})

test('numbers have commas only before the decimal point', () => {
  const texts = [1234567, 1234.5678, 999, 0, null, '-'].map(NumberFormatter.numberWithCommas)
  expect(texts).toEqual(['1,234,567', '1,234.5678', '999', '0', '', '-'])
  expect(NumberFormatter.priceFormatter(1999.5)).toBe('2,000')
})

test('an address leaves out missing parts', () => {
  const level = (en_GB: string) => ({ text: { en_GB } })
  const location = { level1: level('Selangor'), level2: level('Klang'), level3: level('Bayu Perdana'), postalCode: ' ' }
  expect(LocationFormatter.addressLite(location)).toBe('Bayu Perdana, Klang, Selangor')
  // A post code stored as a number has lost its leading zero.
  expect(LocationFormatter.addressLite({ ...location, postalCode: 5100 })).toBe('Bayu Perdana, Klang, 05100, Selangor')
  expect(LocationFormatter.addressTitle({ ...location, level5: level('Bayu Tower') })).toBe('Bayu Tower')
  expect(LocationFormatter.addressTitle({ ...location, level5: level('') })).toBe('Bayu Perdana')
  expect(LocationFormatter.addressWithBlockUnitFloor({ address: 'Jalan 1' })).toBe('Jalan 1')
  expect(LocationFormatter.addressWithBlockUnitFloor({ block: 'B', floor: '3', address: 'Jalan 1' })).toBe(
    'Block B, Floor 3, Jalan 1'
  )
})
