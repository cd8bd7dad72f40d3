import type { StyleProp, TextStyle } from 'react-native'
import { MarkedText } from '../../../kit/text/MarkedText'
import { createRegexPattern, createRegexWords } from './patterns'

interface HighlightedProps {
  /** What the agent has typed. */
  value: string
  text: string
  style?: StyleProp<TextStyle>
}

/** A name or a title in which the words that were searched for stand out. */
export const Highlighted = ({ value, text, style }: HighlightedProps) => (
  <MarkedText text={text} pattern={createRegexWords(value)} style={style} />
)

export const HighlightedPhoneNumber = ({ value, phone }: { value: string; phone: string }) => (
  <MarkedText text={phone} pattern={createRegexPattern(value)} />
)
