import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

export interface TouchableProps extends Omit<PressableProps, 'style' | 'onLongPress'> {
  style?: StyleProp<ViewStyle>
  activeOpacity?: number
}

/** A `Pressable` that fades while pressed. */
export const Touchable = ({ activeOpacity = 0.2, style, ...rest }: TouchableProps) => (
  <Pressable role="button" {...rest} style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]} />
)
