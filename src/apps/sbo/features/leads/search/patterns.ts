import { escapeRegExp as literal } from '@core/texts/escapeRegExp'

/** Escapes a word for a regular expression. Any apostrophe matches any other. */
export const escapeRegExp = (word: string): string => literal(word).replace(/['‘’`]/g, "['‘’`]")

/** Matches any of the search terms at the beginning of a word. If several terms match there, the first one wins. */
export function createRegexWords(typed: string): RegExp | undefined {
  const words = typed.split(' ').filter(Boolean)
  return words.length > 0 ? new RegExp(`\\b(?:${words.map(escapeRegExp).join('|')})`, 'gi') : undefined
}

/** Matches the start of an email address. */
export const createRegexEmail = (typed: string): RegExp => new RegExp(`^${literal(typed.trim())}`, 'i')

/** Matches the typed digits, with any spaces between them. */
export const createRegexPattern = (typed: string): RegExp =>
  new RegExp(Array.from(typed.replace(/\s/g, ''), literal).join('\\s*'), 'g')

/** Matches the text anywhere. */
export const createRegexText = (typed: string): RegExp => new RegExp(literal(typed), 'gi')
