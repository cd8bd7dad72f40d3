import type { DragGesture } from '@vimble/drag/HoldToDragProps'
import type { TouchableProps } from '../press/Touchable'

export interface PatientTouchableProps
  extends Pick<TouchableProps, 'id' | 'accessibilityLabel' | 'activeOpacity' | 'style' | 'children'> {
  onPress: () => void
  /** The gesture that drags what the button lies on: only when it has failed, a touch is a press. */
  waitFor?: DragGesture
}
