import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/**
 * Formats a number with its country code, such as "+65 8123 4567". If the number has no country code, adds the code of
 * `country`, or returns the number unchanged if it isn't valid there.
 */
export function formatPhoneNumber(number: string, country: string): string {
  const parsed = parsePhoneNumberFromString(number, country.toUpperCase() as CountryCode)
  // Don't add the country code to invalid numbers: they may be foreign numbers without their "+".
  return parsed && (number.trim().startsWith('+') || parsed.isValid()) ? parsed.formatInternational() : number
}
