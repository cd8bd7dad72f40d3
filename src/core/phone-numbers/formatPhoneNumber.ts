import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/**
 * The number with its country code, in groups, as in "+65 8123 4567". One without a country code belongs to the given
 * country; one that is no telephone number there comes back as it is.
 */
export function formatPhoneNumber(number: string, country: string): string {
  const parsed = parsePhoneNumberFromString(number, country.toUpperCase() as CountryCode)
  // A foreign one without its "+" would get this country's code as well.
  return parsed && (number.trim().startsWith('+') || parsed.isValid()) ? parsed.formatInternational() : number
}
