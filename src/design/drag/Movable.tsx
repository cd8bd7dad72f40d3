import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'
import { useMoves } from './movesContext'

interface MovableProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A picture that cannot be pressed: for keys and screen readers, it stands for the item that they move. */
export function Movable({ style, children }: MovableProps) {
  const moves = useMoves()
  return (
    <View {...(moves && { accessible: true, role: 'img', ...inBrowser({ tabIndex: 0 }), ...moves })} style={style}>
      {children}
    </View>
  )
}
