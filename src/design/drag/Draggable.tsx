import type { ReactNode } from 'react'
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'
import { handleContext } from './DragHandle'
import { useDragManager } from './dragToRerrangeContext'
import { type DragGesture, HoldToDrag, type Touch } from './HoldToDrag'
import type { Transforms } from './Manager'

export interface DraggableProps {
  containerStyle?: StyleProp<ViewStyle>
  /** Keeps its place: it can neither be picked up nor pushed aside. */
  disabled?: boolean
  /** It is dragged by the `DragHandle` in it alone. */
  hasHandle?: boolean
  /** Buttons in the item wait for the gesture, or holding the item would press them. */
  children: (isActive: boolean, gesture: DragGesture) => ReactNode
}

/** What the grid adds. */
export interface PlacedProps {
  index: number
  isActive: boolean
  onLongPress: (index: number, touch: Touch, byHandle: boolean) => void
  offsetXY: Animated.ValueXY
  scrollOffsetY: Animated.Value
  transforms: Transforms
}

/** An item of `DragToRerrange`. */
export function Draggable(props: DraggableProps) {
  const { containerStyle, disabled = false, hasHandle = false, children } = props
  const { index, isActive, onLongPress, offsetXY, scrollOffsetY, transforms } = props as DraggableProps & PlacedProps
  const manager = useDragManager()
  const { translate, scale } = transforms
  const x = isActive ? Animated.add(translate.x, offsetXY.x) : translate.x
  const y = isActive ? Animated.add(translate.y, Animated.add(offsetXY.y, scrollOffsetY)) : translate.y
  const ifHeld = (act: () => void) => manager.heldIndex === index && act()
  const gestures = {
    isEnabled: !disabled,
    onHold: (touch: Touch) => onLongPress(index, touch, hasHandle),
    onMove: (touch: Touch) => ifHeld(() => manager.move(touch)),
    onRelease: () => ifHeld(() => manager.release())
  }
  const draw = (gesture?: DragGesture) => (
    <Animated.View
      onLayout={({ nativeEvent }) => {
        manager.layouts[index] = nativeEvent.layout
      }}
      style={[
        containerStyle,
        styles.item,
        isActive && styles.active,
        { transform: [{ translateX: x }, { translateY: y }, { scaleX: scale.x }, { scaleY: scale.y }] }
      ]}
    >
      {children(isActive, gesture)}
    </Animated.View>
  )
  if (hasHandle) return <handleContext.Provider value={gestures}>{draw()}</handleContext.Provider>
  return <HoldToDrag {...gestures}>{draw}</HoldToDrag>
}

const styles = StyleSheet.create({
  item: { ...inBrowser({ userSelect: 'none' }) },
  active: { zIndex: 1 }
})
