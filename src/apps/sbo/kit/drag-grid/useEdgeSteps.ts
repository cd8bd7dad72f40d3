import type { Touch } from '@vimble/drag/HoldToDragProps'
import { useEffect, useRef, useState } from 'react'
import { Animated, useWindowDimensions } from 'react-native'
import type { Place } from './placeBlocks'

interface EdgeOptions {
  places: readonly Place[]
  height: number
  onHittingTop?: (distance: number) => void
  onHittingBottom?: (distance: number) => void
}

/** How long a finger has to rest at the window's edge before each scroll step, in ms. */
const STEP_TIME = 350

/** Scrolls the page while a block is held at the window's edge, and keeps the block under the finger. */
export function useEdgeSteps(options: EdgeOptions) {
  const window = useWindowDimensions()
  const latest = useRef({ ...options, window })
  latest.current = { ...options, window }
  const dragged = useRef<{ place: Place; from: Touch; scrolled: number }>(undefined)
  const steps = useRef<ReturnType<typeof setInterval>>(undefined)
  const [scrollValue] = useState(() => new Animated.Value(0))
  useEffect(() => () => clearInterval(steps.current), [])

  function scrollBy(direction: 1 | -1, touch: Touch) {
    const { place, from, scrolled } = dragged.current!
    const step = place.height
    const y = place.y + touch.absoluteY - from.absoluteY + scrolled
    const { height, onHittingTop, onHittingBottom } = latest.current
    // Stop at the first and the last row.
    if (direction < 0 ? y <= 0 : y + step >= height) return clearInterval(steps.current)
    const toValue = scrolled + direction * step
    dragged.current!.scrolled = toValue
    Animated.timing(scrollValue, { toValue, duration: STEP_TIME, useNativeDriver: false }).start()
    if (direction < 0) onHittingTop?.(step)
    else onHittingBottom?.(step)
  }

  return {
    scrollValue,

    start(index: number, from: Touch) {
      dragged.current = { place: latest.current.places[index]!, from, scrolled: 0 }
    },

    trackTouch(touch: Touch) {
      clearInterval(steps.current)
      const step = dragged.current!.place.height
      const direction = touch.absoluteY >= latest.current.window.height - step ? 1 : touch.absoluteY <= step ? -1 : 0
      if (direction) steps.current = setInterval(() => scrollBy(direction, touch), STEP_TIME)
    },

    stop() {
      clearInterval(steps.current)
      scrollValue.setValue(0)
    }
  }
}
