import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import type { DragByTopProps } from './DragByTopProps'
import { MIN_HEADER_HEIGHT } from './placeSheet'

export function DragByTop({ isDraggable, onBegin, onMove, onEnd, children }: DragByTopProps) {
  const pan = Gesture.Pan()
    .enabled(isDraggable)
    .hitSlop({ top: 0, height: MIN_HEADER_HEIGHT })
    .onStart(() => {
      'worklet'
      onBegin()
    })
    .onUpdate(({ translationY }) => {
      'worklet'
      onMove(translationY)
    })
    .onEnd(() => {
      'worklet'
      onEnd()
    })
  return <GestureDetector gesture={pan}>{children}</GestureDetector>
}
