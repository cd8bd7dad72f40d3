import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/**
 * Formats a number with its country code, such as "+65 8123 4567". A number without one belongs to the given country.
 * If it isn't valid there, it is returned unchanged.
 */
export function formatPhoneNumber(number: string, country: string): string {
  const parsed = parsePhoneNumberFromString(number, country.toUpperCase() as CountryCode)
  // A foreign number without its "+" would also get this country's code.
  return parsed && (number.trim().startsWith('+') || parsed.isValid()) ? parsed.formatInternational() : number
}
