import { escapeRegExp as literal } from '@core/texts/escapeRegExp'

/** Escapes a word for a regular expression. Any apostrophe matches any other. */
export const escapeRegExp = (word: string): string => literal(word).replace(/['‘’`]/g, "['‘’`]")

/** Matches the typed words at the start of words. If two match, the one typed first wins. */
export function createRegexWords(typed: string): RegExp | undefined {
  const words = typed.split(' ').filter(Boolean)
  return words.length > 0 ? new RegExp(`\\b(?:${words.map(escapeRegExp).join('|')})`, 'gi') : undefined
}

/** Matches the start of an email address. */
export const createRegexEmail = (typed: string): RegExp => new RegExp(`^${literal(typed.trim())}`, 'i')

/** Matches the typed digits, whatever spaces are between them. */
export const createRegexPattern = (typed: string): RegExp =>
  new RegExp(Array.from(typed.replace(/\s/g, ''), literal).join('\\s*'), 'g')

/** Matches the text anywhere. */
export const createRegexText = (typed: string): RegExp => new RegExp(literal(typed), 'gi')
