import { escapeRegExp as literal } from '@core/texts/escapeRegExp'

/** Finds a word as it is written, with any apostrophe for any other. */
export const escapeRegExp = (word: string): string => literal(word).replace(/['‘’`]/g, "['‘’`]")

/** Finds words where words begin. Of two that fit, the one that was typed first counts. */
export function createRegexWords(typed: string): RegExp | undefined {
  const words = typed.split(' ').filter(Boolean)
  return words.length > 0 ? new RegExp(`\\b(?:${words.map(escapeRegExp).join('|')})`, 'gi') : undefined
}

/** Finds the beginning of an address. */
export const createRegexEmail = (typed: string): RegExp => new RegExp(`^${literal(typed.trim())}`, 'i')

/** Finds typed digits, whatever spaces are between them. */
export const createRegexPattern = (typed: string): RegExp =>
  new RegExp(Array.from(typed.replace(/\s/g, ''), literal).join('\\s*'), 'g')

/** Finds a text anywhere. */
export const createRegexText = (typed: string): RegExp => new RegExp(literal(typed), 'gi')
