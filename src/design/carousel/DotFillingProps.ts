import type { StyleProp, ViewStyle } from 'react-native'

export interface DotFillingProps {
  onEnd: () => void
  style: StyleProp<ViewStyle>
}
