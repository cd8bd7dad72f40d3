import { emailAddresses } from '@feature/listing-creation/draft/contactTexts'

/** The addresses that stand in a text between commas, without what phones put around them. */
export const emailsOf = (text: string): string[] =>
  emailAddresses(text.replaceAll(',', '\n')).split('\n').filter(Boolean)
