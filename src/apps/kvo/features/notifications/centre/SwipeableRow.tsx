import { useEffectEvent } from '@platform/react/useEffectEvent'
import { webProps } from '@vimble/foundation/webProps'
import { type ReactNode, useState } from 'react'
import { Animated, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native'
import { ACTION_WIDTH } from './SwipeAction'

/** Minimum drag distance of a swipe. Shorter drags count as a press. */
const MIN_DRAG = 10

export type Side = 'left' | 'right'

interface SwipeableRowProps {
  /** Renders the action that appears behind the row. */
  renderAction: (side: Side, dragX: Animated.Value) => ReactNode
  /** Whether there is an action on the left. */
  hasLeftAction: boolean
  /** Called when the row has been swiped open. Afterwards, the row closes if it still exists. */
  onOpen: (side: Side) => Promise<unknown>
  children: ReactNode
}

/** A row with an action behind it on either side, which appears when the row is swiped. */
export function SwipeableRow({ renderAction, hasLeftAction, onOpen, children }: SwipeableRowProps) {
  const { width } = useWindowDimensions()
  const [dragX] = useState(() => new Animated.Value(0))
  const [side, setSide] = useState<Side>()

  const slide = (toValue: number) =>
    new Promise(resolve => Animated.timing(dragX, { toValue, duration: 200, useNativeDriver: false }).start(resolve))
  const close = async () => {
    await slide(0)
    setSide(undefined)
  }

  const isDrag = useEffectEvent((dx: number, dy: number) => {
    const isAcross = Math.abs(dx) > MIN_DRAG && Math.abs(dx) > 2 * Math.abs(dy)
    return !side && isAcross && (dx < 0 || hasLeftAction)
  })
  const move = useEffectEvent((dx: number) => {
    const isRight = dx < 0
    setSide(isRight ? 'right' : 'left')
    dragX.setValue(isRight || hasLeftAction ? dx : 0)
  })
  const release = useEffectEvent(async (dx: number) => {
    if (dx <= -ACTION_WIDTH) {
      await slide(-width)
      await onOpen('right')
    } else if (dx >= ACTION_WIDTH && hasLeftAction) {
      void onOpen('left')
      await slide(ACTION_WIDTH)
      await new Promise(resolve => setTimeout(resolve, 300))
    }
    await close()
  })
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => isDrag(dx, dy),
      onPanResponderMove: (_, { dx }) => move(dx),
      onPanResponderRelease: (_, { dx }) => void release(dx),
      onPanResponderTerminate: () => void release(0),
      onPanResponderTerminationRequest: () => false
    })
  )

  return (
    <View {...responder.panHandlers} style={styles.row}>
      {side && renderAction(side, dragX)}
      {/* Releasing the row must not press its content. */}
      <Animated.View style={{ transform: [{ translateX: dragX }], pointerEvents: side ? 'none' : 'auto' }}>
        {children}
      </Animated.View>
    </View>
  )
}

// The browser scrolls the list vertically, and leaves horizontal drags to the row.
const styles = StyleSheet.create({ row: { overflow: 'hidden', ...webProps({ touchAction: 'pan-y' }) } })
