import type { DragGesture } from '@vimble/drag/HoldToDragProps'
import type { TouchableProps } from '../press/Touchable'

export interface DelayedTouchableProps
  extends Pick<TouchableProps, 'id' | 'accessibilityLabel' | 'activeOpacity' | 'style' | 'children'> {
  onPress: () => void
  /** Drag gesture of the element below the button. A touch only counts as a press if this gesture fails. */
  waitFor?: DragGesture
}
