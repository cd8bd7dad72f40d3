import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/** Returns the first of several mobile numbers, which the licence register separates with commas. */
export const getFirstMobileNumber = (text?: string | null): string => (text ?? '').split(',', 1).join().trim()

export const getMaskedMobile = (number: string): string => `***** *${number.slice(-4)}`

/**
 * Returns a mobile number as digits with the calling code, the format for sending codes. Empty if the number is
 * invalid.
 */
export function toDialledNumber(number: string, country: string): string {
  const found = parsePhoneNumberFromString(number, country.toUpperCase() as CountryCode)
  return found?.isPossible() ? found.number.slice(1) : ''
}
