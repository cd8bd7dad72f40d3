import type { DragGesture } from '@vimble/drag/HoldToDragProps'
import type { TouchableProps } from '../press/Touchable'

export interface DelayedTouchableProps
  extends Pick<TouchableProps, 'id' | 'accessibilityLabel' | 'activeOpacity' | 'style' | 'children'> {
  onPress: () => void
  /** Gesture that drags the element below the button. A touch is a press only if this gesture fails. */
  waitFor?: DragGesture
}
