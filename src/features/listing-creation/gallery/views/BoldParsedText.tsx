import { Text } from '@vimble/packages/listing-creation'
import type { TextProps } from '@vimble/text/createText'
import type { TextStyle } from 'react-native'

interface BoldParsedTextProps {
  /** Text between `<b>` and `</b>` is bold. */
  children: string
  typography?: TextProps['typography']
  boldWeight?: TextStyle['fontWeight']
  style?: TextProps['style']
  dataAutomationId?: string
}

export function BoldParsedText({ children, typography, boldWeight, style, dataAutomationId }: BoldParsedTextProps) {
  const pieces = children.split(/<\/?b>/)
  return (
    <Text typography={typography} style={style} testID={dataAutomationId && `test-${dataAutomationId}`}>
      {pieces.map((piece, index) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: the index determines whether a piece is bold
          key={index}
          typography={index % 2 ? 'label/m' : typography}
          style={index % 2 ? { fontWeight: boldWeight } : undefined}
        >
          {piece}
        </Text>
      ))}
    </Text>
  )
}
