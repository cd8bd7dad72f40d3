import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min'

/**
 * The number with its country code, in groups, as in "+65 8123 4567". One without a country code belongs to the given
 * country; one that is no telephone number comes back as it is.
 */
export const formatPhoneNumber = (number: string, country: string): string =>
  parsePhoneNumberFromString(number, country.toUpperCase() as CountryCode)?.formatInternational() ?? number
