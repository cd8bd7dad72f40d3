import { useRef } from 'react'
import { type GestureResponderEvent, StyleSheet, type ViewProps } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

interface Pointing {
  count: number
  /** The point that is pointed at now. */
  current?: number
  /** Which point stands nearest to a place, counted from the left edge. */
  indexAt: (x: number) => number | undefined
  /** Points at another one, or at none. */
  point: (index?: number) => void
}

const steps: Record<string, (from: number, count: number) => number> = {
  ArrowRight: (from, count) => Math.min(from + 1, count - 1),
  ArrowLeft: from => Math.max(from - 1, 0),
  Home: () => 0,
  End: (_, count) => count - 1
}

// The page goes on scrolling under a finger that moves up or down.
const { browser } = StyleSheet.create({ browser: { ...inBrowser({ touchAction: 'pan-y', cursor: 'pointer' }) } })

/**
 * Fingers move along the points and leave the last one shown until it is tapped again; the mouse points by hovering;
 * the arrow keys and assistive technology go from one to the next.
 */
export function usePointing({ count, current, indexAt, point }: Pointing): ViewProps {
  const hand = useRef({ isHovering: false, isClosing: false }).current
  const pointAt = (x: number) => {
    const index = indexAt(x)
    if (index === undefined || index === current) return
    hand.isClosing = false
    point(index)
  }
  const go = (key: string) => {
    const step = steps[key]
    // From nowhere, both ways lead to the latest.
    if (step && count > 0)
      point(current === undefined && key.startsWith('Arrow') ? count - 1 : step(current ?? 0, count))
    return Boolean(step)
  }
  const follow = ({ nativeEvent }: GestureResponderEvent) => pointAt(nativeEvent.locationX)

  return {
    style: browser,
    onStartShouldSetResponder: () => true,
    onResponderGrant: event => {
      hand.isClosing = !hand.isHovering && current !== undefined
      follow(event)
    },
    onResponderMove: follow,
    onResponderRelease: () => {
      if (hand.isClosing) point()
    },
    // The page scrolls instead.
    onResponderTerminate: () => point(),
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => {
      go(nativeEvent.actionName === 'increment' ? 'ArrowRight' : 'ArrowLeft')
    },
    ...inBrowser({
      onPointerMove: ({ pointerType, clientX, currentTarget }: PointerEvent) => {
        if (pointerType !== 'mouse') return
        hand.isHovering = true
        pointAt(clientX - (currentTarget as Element).getBoundingClientRect().left)
      },
      onPointerLeave: () => {
        if (hand.isHovering) point()
        hand.isHovering = false
      },
      onKeyDown: (event: KeyboardEvent) => {
        if (event.key === 'Escape') point()
        else if (go(event.key)) event.preventDefault()
      },
      onBlur: () => point()
    })
  }
}
