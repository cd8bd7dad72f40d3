import { validations } from './validations'

const { number, password, ddMMMyyDate, regexListingActions } = validations

test.each<[(text: string) => boolean, string, boolean]>([
  [number, '500 123-45', true],
  [number, '', false],
  [number, '12a', false],
  [password, 'abcdE123', true],
  [password, 'abcde1234', false],
  [password, 'ABCDE1234', false],
  [password, 'abcdEfghi', false],
  [password, 'abcE123', false],
  [ddMMMyyDate, '29 Feb 2024', true],
  [ddMMMyyDate, '29 February 2000', true],
  [ddMMMyyDate, '29 Feb 1900', false],
  [ddMMMyyDate, '29 Feb 2023', false],
  [ddMMMyyDate, '05 Sept 2023', true],
  [ddMMMyyDate, '31 July 9999', true],
  [ddMMMyyDate, '31 Apr 2023', false],
  [ddMMMyyDate, '31 september 2023', false],
  [ddMMMyyDate, '5 Sepember 2023', false],
  [ddMMMyyDate, '1 Jan 1599', false],
  [ddMMMyyDate, '0 Jan 2023', false]
])('%p of "%s": %s', (rule, text, isMet) => {
  expect(rule(text)).toBe(isMet)
})

test('finds the action in a message about a listing', () => {
  const message = 'Reposted: listing 1 was reactivated, 2 diaktifkan kembali'
  expect(message.match(regexListingActions)).toEqual(['reactivated', 'diaktifkan'])
})
