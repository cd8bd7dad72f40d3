import { splitByPattern } from '@vimble/text/splitByPattern'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Text } from './Text'

interface MarkedTextProps extends Omit<TextProps, 'children'> {
  text: string
  /** Matches to highlight. */
  pattern?: RegExp
  markStyle?: StyleProp<TextStyle>
}

/** Text with highlighted search matches. */
export const MarkedText = ({ text, pattern, markStyle = mark, ...rest }: MarkedTextProps) => (
  <Text {...rest}>
    {pattern
      ? splitByPattern(pattern, text).map(({ start, end, highlight }) => (
          <Text key={start} style={highlight && markStyle}>
            {text.slice(start, end)}
          </Text>
        ))
      : text}
  </Text>
)

const mark = { color: Colors.primaryBrandingColor }
