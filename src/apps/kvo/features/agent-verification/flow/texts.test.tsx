import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { getFirstMobileNumber, getMaskedMobile, toDialledNumber } from './mobileNumbers'
import { renderWithBold } from './renderWithBold'
import { sanitizeInput } from './sanitizeInput'

test.each([
  ['012-345 6789, 03-2000 1000', '60123456789'],
  ['+60 12-345 6789', '60123456789'],
  ['60123456789', '60123456789'],
  ['123456789', '60123456789'],
  [' ', ''],
  ['see file', ''],
  [undefined, '']
])('codes for "%s" go to "%s"', (text, number) =>
  expect(toDialledNumber(getFirstMobileNumber(text), 'my')).toBe(number)
)

test('only the end of a number is shown', () => {
  expect([getMaskedMobile('60123456789'), getMaskedMobile('123')]).toEqual(['***** *6789', '***** *123'])
})

test.each<[string, number | undefined, string]>([
  ['REN 12-34567', undefined, '12345'],
  ['1234567', 6, '123456']
])('"%s" is cut to its first %s digits', (text, maximum, digits) => expect(sanitizeInput(text, maximum)).toBe(digits))

test('text in <b> is bold, but a tag that isn’t closed on its line stays', () => {
  render(<Text testID="text">{renderWithBold('Sent to <b>+60 1</b> now. <b>Not\nthis</b>')}</Text>)
  expect(screen.getByTestId('text')).toHaveTextContent('Sent to +60 1 now. <b>Not this</b>')
  expect(screen.getByText('+60 1')).toBeTruthy()
})
