import { useRef } from 'react'
import { type GestureResponderEvent, StyleSheet, type ViewProps } from 'react-native'
import { webProps } from '../foundation/webProps'

interface ChartPointerOptions {
  count: number
  /** Index of the highlighted point. */
  current?: number
  /** Returns the index of the point nearest to `x`, measured from the left edge. */
  indexAt: (x: number) => number | undefined
  /** Highlights another point, or none. */
  highlight: (index?: number) => void
}

const steps: Record<string, (from: number, count: number) => number> = {
  ArrowRight: (from, count) => Math.min(from + 1, count - 1),
  ArrowLeft: from => Math.max(from - 1, 0),
  Home: () => 0,
  End: (_, count) => count - 1
}

// Vertical swipes still scroll the page.
const { browser } = StyleSheet.create({ browser: { ...webProps({ touchAction: 'pan-y', cursor: 'pointer' }) } })

/**
 * Highlights points by touch, mouse, arrow keys or assistive technology. After a touch, the last point stays
 * highlighted until it is tapped again.
 */
export function useChartPointer({ count, current, indexAt, highlight }: ChartPointerOptions): ViewProps {
  const pointerState = useRef({ isHovering: false, isClosing: false }).current
  const pointAt = (x: number) => {
    const index = indexAt(x)
    if (index === undefined || index === current) return
    pointerState.isClosing = false
    highlight(index)
  }
  const moveByKey = (key: string) => {
    const step = steps[key]
    // Without a highlight, both arrow keys lead to the last point.
    if (step && count > 0)
      highlight(current === undefined && key.startsWith('Arrow') ? count - 1 : step(current ?? 0, count))
    return Boolean(step)
  }
  const trackTouch = ({ nativeEvent }: GestureResponderEvent) => pointAt(nativeEvent.locationX)

  return {
    style: browser,
    onStartShouldSetResponder: () => true,
    onResponderGrant: event => {
      pointerState.isClosing = !pointerState.isHovering && current !== undefined
      trackTouch(event)
    },
    onResponderMove: trackTouch,
    onResponderRelease: () => {
      if (pointerState.isClosing) highlight()
    },
    // Remove the highlight if the touch turns out to scroll the page.
    onResponderTerminate: () => highlight(),
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => {
      moveByKey(nativeEvent.actionName === 'increment' ? 'ArrowRight' : 'ArrowLeft')
    },
    ...webProps({
      onPointerMove: ({ pointerType, clientX, currentTarget }: PointerEvent) => {
        if (pointerType !== 'mouse') return
        pointerState.isHovering = true
        pointAt(clientX - (currentTarget as Element).getBoundingClientRect().left)
      },
      onPointerLeave: () => {
        if (pointerState.isHovering) highlight()
        pointerState.isHovering = false
      },
      onKeyDown: (event: KeyboardEvent) => {
        // With Alt or Cmd, the arrow keys navigate the browser's history.
        if (event.altKey || event.metaKey) return
        if (event.key === 'Escape') highlight()
        else if (moveByKey(event.key)) event.preventDefault()
      },
      onBlur: () => highlight()
    })
  }
}
