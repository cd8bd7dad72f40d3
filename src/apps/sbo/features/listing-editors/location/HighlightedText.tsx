import { escapeRegExp } from '@core/texts/escapeRegExp'
import type { StyleProp, TextStyle } from 'react-native'
import { Fonts } from '../../../kit/styles/Fonts'
import { MarkedText } from '../../../kit/text/MarkedText'

interface HighlightedTextProps {
  /** The search text. */
  value?: string | null
  text?: string | null
  style?: StyleProp<TextStyle>
  highlightedStyle?: StyleProp<TextStyle>
}

const isWordCharacter = /^[\p{L}\p{N}_]/u

/** Matches the search text at the beginning of a word. */
function createPattern(value: string): RegExp | undefined {
  const typed = value.trim()
  if (!typed) return undefined
  const literal = escapeRegExp(typed)
  return new RegExp(isWordCharacter.test(typed) ? `(?<![\\p{L}\\p{N}_])${literal}` : literal, 'giu')
}

/** Shows the name of a place, and highlights the search text in it. */
export const HighlightedText = ({ value, text, style, highlightedStyle = marked }: HighlightedTextProps) => (
  <MarkedText text={text ?? ''} pattern={createPattern(value ?? '')} markStyle={highlightedStyle} style={style} />
)

const marked = { fontFamily: Fonts.weight700_16.fontFamily }
