import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

interface SectionProps {
  title: string
  titleStyle?: StyleProp<TextStyle>
  children?: ReactNode
}

export function Section({ title, titleStyle, children }: SectionProps) {
  const { spacing } = useVimble()
  return (
    <Surface backgroundColor="surface" style={{ padding: spacing('x4'), gap: spacing('x3') }}>
      <Text role="heading" typography="label/l" style={titleStyle}>
        {title}
      </Text>
      {children}
    </Surface>
  )
}
