import { toggleKeys } from '@vimble/selection/controlKeys'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

export interface TouchableProps extends Omit<PressableProps, 'style' | 'onLongPress'> {
  style?: StyleProp<ViewStyle>
  /** How much is seen of it while it is held. */
  activeOpacity?: number
}

// Links are followed by the Enter key alone.
const pressedBySpace: readonly unknown[] = ['checkbox', 'radio', 'switch', 'tab']

/** A pressable area around its content. */
export const Touchable = ({ activeOpacity = 0.2, style, ...rest }: TouchableProps) => (
  <Pressable
    role="button"
    {...(pressedBySpace.includes(rest.role) && toggleKeys)}
    {...rest}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
)
