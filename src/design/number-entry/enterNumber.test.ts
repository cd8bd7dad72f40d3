/*
 * Checks how edited text becomes a plain number, from pasted prices to deleted separators.
 */
import { enterNumber, groupDigits, type NumberRules } from './enterNumber'

test.each<[text: string, typed: string, entered: string, rules?: NumberRules]>([
  ['1,2345', '1234', '12345'],
  ['1200.50', '', '1200'],
  ['S$ 1,200,000.00', '900', '1200000'],
  ['RM. 2,500', '', '2500'],
  ['๑๒3', '', '3'],
  ['007', '', '7'],
  ['1.2', '12', '12'],
  ['', '12', ''],
  ['1234', '1234', '1234'],
  ['1.25', '1.2', '1.25', { hasFraction: true }],
  ['.5', '', '0.5', { hasFraction: true }],
  ['1.2.5', '1.2', '1.25', { hasFraction: true }],
  ['999,9999', '999999', '999999', { maxLength: 8 }],
  ['12345678901', '42', '42', { maxLength: 12 }],
  ['999,999,99', '999999999', '99999999', { maxLength: 5 }]
])('"%s" after "%s" is %s', (text, typed, entered, rules = {}) => {
  // With a limit of 8, 999,9999 would become 9,999,999, which has 9 characters, so 999999 stays.
  expect(enterNumber(text, typed, rules)).toBe(entered)
})

test('deleting a separator deletes the digit next to it', () => {
  // The lost comma was at index 1 of 1,234. Deleting backwards drops the 1 before it, and deleting
  // forwards drops the 2.
  expect(enterNumber('1234', '1234', {}, 'before')).toBe('234')
  expect(enterNumber('1234', '1234', {}, 'after')).toBe('134')
  expect(enterNumber('1,34', '1234', {}, 'before')).toBe('134')
  expect(groupDigits('1234567.05')).toBe('1,234,567.05')
})
