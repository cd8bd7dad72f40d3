import type { StyleProp, ViewStyle } from 'react-native'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'

type PressableStyle = PressableSurfaceProps['style']

/** A button's own style under the caller's, which may depend on the pressable's state. */
export const joinStyles = (own: StyleProp<ViewStyle>, given: PressableStyle): PressableStyle =>
  typeof given === 'function' ? state => [own, given(state)] : [own, given]
