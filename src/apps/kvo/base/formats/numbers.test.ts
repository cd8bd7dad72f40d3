import { numberSeparatorFormatter, numberSeparatorFormatterV2, numberWithCommas, strip } from './numbers'

test.each([
  [12345, '12,345', '', '12,345'],
  ['12345', '12,345', '12,345', '12,345'],
  ['1234567.5678', '1,234,567.5678', '1,234,567.5678', '1,234,567.568'],
  [-1234, '-1,234', '', '-1,234'],
  [999, '999', '', '999'],
  ['1,234', '1,234', '1,234', '1,234'],
  ['', '', '', '0'],
  ['abc', 'abc', 'abc', ''],
  [undefined, '', '', '']
])('%j is shown as %j, %j and %j', (value, withCommas, separated, separatedV2) => {
  expect(numberWithCommas(value)).toBe(withCommas)
  expect(numberSeparatorFormatter(value)).toBe(separated)
  expect(numberSeparatorFormatterV2(value)).toBe(separatedV2)
})

test.each([
  [3.456, 3.46],
  [-0.125, -0.12],
  [1.005, 1],
  ['1,234.5', 1],
  ['RM 5', Number.NaN]
])('%j begins with %d', (value, number) => expect(strip(value)).toBe(number))
