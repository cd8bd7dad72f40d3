import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/** Returns the first number. The register separates several with commas. */
export const getFirstMobileNumber = (text?: string | null): string => (text ?? '').split(',', 1).join().trim()

export const getMaskedMobile = (number: string): string => `***** *${number.slice(-4)}`

/** Returns the digits of a number with its calling code, as codes are sent to it. Empty if the number is invalid. */
export function toDialledNumber(number: string, country: string): string {
  const found = parsePhoneNumberFromString(number, country.toUpperCase() as CountryCode)
  return found?.isPossible() ? found.number.slice(1) : ''
}
