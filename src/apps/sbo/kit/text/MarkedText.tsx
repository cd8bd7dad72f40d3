import { cutBy } from '@vimble/text/cutBy'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Text } from './Text'

interface MarkedTextProps extends Omit<TextProps, 'children'> {
  text: string
  /** Every occurrence of it is marked. */
  pattern?: RegExp
  markStyle?: StyleProp<TextStyle>
}

/** A text in which what somebody searches for stands out. */
export const MarkedText = ({ text, pattern, markStyle = mark, ...rest }: MarkedTextProps) => (
  <Text {...rest}>
    {pattern
      ? cutBy(pattern, text).map(({ start, end, highlight }) => (
          <Text key={start} style={highlight && markStyle}>
            {text.slice(start, end)}
          </Text>
        ))
      : text}
  </Text>
)

const mark = { color: Colors.primaryBrandingColor }
