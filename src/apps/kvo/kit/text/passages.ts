import { escapeRegExp } from '@core/texts/escapeRegExp'
import type { StyleProp, TextStyle } from 'react-native'
import type { ParsePattern } from '../../base/contexts/ParsePattern'
import { renderBracketParsedText } from '../../base/formats/strings'

// Thai and Chinese have no space between words: there every letter may begin one.
const WORD_START = '(?<![0-9A-Za-z\\u00C0-\\u024F])'

/**
 * Finds what the agent typed, letter by letter and in capitals or not: one text, or each of several words. Nothing
 * typed finds nothing.
 */
export function typedPattern(typed: string | readonly string[], atWordStart = false): RegExp {
  const words = [typed].flat().filter(word => word.trim())
  // Of two words that begin alike, the longer one is marked.
  const found = words.sort((one, other) => other.length - one.length).map(escapeRegExp)
  return new RegExp(found.length > 0 ? `${atWordStart ? WORD_START : ''}(?:${found.join('|')})` : '(?!)', 'gi')
}

/** The passages of our own texts that stand between `<b>` and `</b>`, at most one in a line. */
export const boldPassages = (style: StyleProp<TextStyle>, renderText = renderBracketParsedText): ParsePattern => ({
  pattern: /<b>.*<\/b>/g,
  style,
  renderText: match => renderText(match)
})
