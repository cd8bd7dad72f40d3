import { escapeRegExp } from '@core/texts/escapeRegExp'
import type { StyleProp, TextStyle } from 'react-native'
import type { ParsePattern } from '../../base/contexts/ParsePattern'
import { renderBracketParsedText } from '../../base/formats/strings'

// Thai and Chinese have no spaces between words, so a word can start at any letter.
const WORD_START = '(?<![0-9A-Za-z\\u00C0-\\u024F])'

/**
 * Returns a pattern that matches the typed text literally, but ignores case. For an array, it matches each of the
 * words. For an empty text, it never matches.
 */
export function typedPattern(typed: string | readonly string[], atWordStart = false): RegExp {
  const words = [typed].flat().filter(word => word.trim())
  // Try longer words first, because one word can start with another.
  const found = words.sort((one, other) => other.length - one.length).map(escapeRegExp)
  return new RegExp(found.length > 0 ? `${atWordStart ? WORD_START : ''}(?:${found.join('|')})` : '(?!)', 'gi')
}

/** Matches the text between `<b>` and `</b>` in our own texts, at most once per line. */
export const boldPassages = (style: StyleProp<TextStyle>, renderText = renderBracketParsedText): ParsePattern => ({
  pattern: /<b>.*<\/b>/g,
  style,
  renderText: match => renderText(match)
})
