import type { StyleProp, TextStyle } from 'react-native'
import { MarkedText } from '../../../kit/text/MarkedText'
import { createRegexPattern, createRegexWords } from './patterns'

interface HighlightedProps {
  /** The search text. */
  value: string
  text: string
  style?: StyleProp<TextStyle>
}

/** A name or title with highlighted search words. */
export const Highlighted = ({ value, text, style }: HighlightedProps) => (
  <MarkedText text={text} pattern={createRegexWords(value)} style={style} />
)

export const HighlightedPhoneNumber = ({ value, phone }: { value: string; phone: string }) => (
  <MarkedText text={phone} pattern={createRegexPattern(value)} />
)
