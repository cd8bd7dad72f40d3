import { emailAddresses } from '@feature/listing-creation/draft/contactTexts'

/** Splits a comma-separated list of email addresses, without the invisible characters that phones add. */
export const emailsOf = (text: string): string[] =>
  emailAddresses(text.replaceAll(',', '\n')).split('\n').filter(Boolean)
