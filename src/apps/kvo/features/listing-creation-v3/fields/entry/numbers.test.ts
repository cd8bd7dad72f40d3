import { currencyToNumber, numberToCurrency } from './currency'
import { type InputKind, sanitiseInput } from './sanitiseInput'

test.each<[InputKind | undefined, string, string]>([
  ['integer', 'a1b2', '12'],
  ['numeric', '1,500.25', '1500.25'],
  ['numeric', '12.5.', '12.5'],
  ['number', '1.2.3', '1.23'],
  ['number', '12.', '12.'],
  [undefined, 'abc', 'abc']
])('a field of kind %s turns "%s" into "%s"', (kind, typed, kept) => {
  expect(sanitiseInput(typed, kind)).toBe(kept)
})

test.each<[number | string, string]>([
  [999, '999'],
  ['1000', '1,000'],
  [1_880_000.5, '1,880,000'],
  [-1000.5, '-1,001'],
  ['', '0'],
  ['1,000', '1,000']
])('formats the price %s as %s', (price, written) => {
  expect(numberToCurrency(price)).toBe(written)
})

test.each([
  ['S$ 1,000', 1000],
  ['1,500.50', 1500.5],
  ['', 0]
])('parses "%s" as %d', (written, price) => {
  expect(currencyToNumber(written)).toBe(price)
})
