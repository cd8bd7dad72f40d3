import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { webProps } from '../foundation/webProps'
import { useMoves } from './movesContext'

interface MovableProps {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Makes a photo that isn't a button focusable, so that it can be moved by keyboard or with a screen reader. */
export function Movable({ style, children }: MovableProps) {
  const moves = useMoves()
  return (
    <View {...(moves && { accessible: true, role: 'img', ...webProps({ tabIndex: 0 }), ...moves })} style={style}>
      {children}
    </View>
  )
}
