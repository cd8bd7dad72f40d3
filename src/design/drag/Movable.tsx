import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { webProps } from '../foundation/webProps'
import { useMoves } from './movesContext'

interface MovableProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Wraps a photo that can't be pressed, so that keyboards and screen readers can focus and move its item. */
export function Movable({ style, children }: MovableProps) {
  const moves = useMoves()
  return (
    <View {...(moves && { accessible: true, role: 'img', ...webProps({ tabIndex: 0 }), ...moves })} style={style}>
      {children}
    </View>
  )
}
