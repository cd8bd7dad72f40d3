import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/** The register writes several numbers with commas between them. */
export const getFirstMobileNumber = (text?: string | null): string => (text ?? '').split(',', 1).join().trim()

export const getMaskedMobile = (number: string): string => `***** *${number.slice(-4)}`

/**
 * The number as codes are sent to it, however the register writes it: the calling code and the digits after it. Empty
 * if it is none.
 */
export function toDialledNumber(number: string, country: string): string {
  const found = parsePhoneNumberFromString(number, country.toUpperCase() as CountryCode)
  return found?.isPossible() ? found.number.slice(1) : ''
}
