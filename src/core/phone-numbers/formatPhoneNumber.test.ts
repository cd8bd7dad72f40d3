import { formatPhoneNumber } from './formatPhoneNumber'

test.each([
  ['81234567', '+65 8123 4567'],
  ['6581234567', '+65 8123 4567'],
  ['+60123456789', '+60 12 345 6789'],
  ['60123456789', '60123456789'],
  ['ask my office', 'ask my office']
])('formats %s in Singapore as %s', (number, written) => {
  expect(formatPhoneNumber(number, 'sg')).toBe(written)
})
