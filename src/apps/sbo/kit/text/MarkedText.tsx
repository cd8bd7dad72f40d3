import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Text } from './Text'

interface MarkedTextProps extends Omit<TextProps, 'children'> {
  text: string
  /** Every occurrence of it is marked. */
  pattern?: RegExp
  markStyle?: StyleProp<TextStyle>
}

interface Passage {
  start: number
  passage: string
  isMarked: boolean
}

/** The passages that a pattern finds, and what lies between them, in their order. */
export function splitByPattern(text: string, pattern: RegExp): Passage[] {
  const everywhere = new RegExp(pattern.source, `${pattern.flags.replace('g', '')}g`)
  const passages: Passage[] = []
  const add = (start: number, end: number, isMarked: boolean) => {
    if (end > start) passages.push({ start, passage: text.slice(start, end), isMarked })
  }
  let last = 0
  for (const { 0: found, index } of text.matchAll(everywhere)) {
    add(last, index, false)
    last = index + found.length
    add(index, last, true)
  }
  add(last, text.length, false)
  return passages
}

/** A text in which what somebody searches for stands out. */
export const MarkedText = ({ text, pattern, markStyle = mark, ...rest }: MarkedTextProps) => (
  <Text {...rest}>
    {pattern
      ? splitByPattern(text, pattern).map(({ start, passage, isMarked }) => (
          <Text key={start} style={isMarked && markStyle}>
            {passage}
          </Text>
        ))
      : text}
  </Text>
)

const mark = { color: Colors.primaryBrandingColor }
