import { Surface } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface CardProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export const Card = ({ style, children }: CardProps) => (
  <Surface
    borderWidth={1}
    borderRadius="medium"
    backgroundColor="fill/neutral/secondary"
    borderColor="border/active/primary"
    elevation="soft/down/small"
    style={style}
  >
    {children}
  </Surface>
)
