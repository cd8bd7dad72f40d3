import type { Touch } from '@vimble/drag/HoldToDrag'
import { useEffect, useRef, useState } from 'react'
import { Animated, useWindowDimensions } from 'react-native'
import { findClosest, type Place } from './placeBlocks'

interface DragOptions {
  places: readonly Place[]
  height: number
  blockWidth: number
  onStart?: () => void
  /** Nothing was moved. */
  onCancel?: () => void
  onDrop: (from: number, to: number) => void
  onHittingTop?: (distance: number) => void
  onHittingBottom?: (distance: number) => void
}

interface Drag {
  index: number
  from: Touch
  at: Touch
  /** What the page has scrolled under the block. */
  scrolled: number
  hasMoved: boolean
}

/** So long a finger rests at the window's edge until the page scrolls by a block, and by the next one. */
const STEP_TIME = 350
const CANCEL_TIME = 200

/** Follows a lifted block. */
export function useBlockDrag(options: DragOptions) {
  const window = useWindowDimensions()
  const newest = useRef({ ...options, window })
  newest.current = { ...options, window }
  const drag = useRef<Drag>(undefined)
  const steps = useRef<ReturnType<typeof setInterval>>(undefined)
  const cancelling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [position] = useState(() => new Animated.ValueXY())
  const [state, setState] = useState<{ active?: number; closest?: number }>({})

  useEffect(
    () => () => {
      clearInterval(steps.current)
      clearTimeout(cancelling.current)
    },
    []
  )

  const placeOf = ({ index, from, at, scrolled }: Drag) => {
    const { x, y } = newest.current.places[index]!
    return { x: x + at.absoluteX - from.absoluteX, y: y + at.absoluteY - from.absoluteY + scrolled }
  }
  const choose = (held: Drag) => {
    const { places, blockWidth } = newest.current
    const closest = findClosest(places, held.index, placeOf(held), blockWidth)
    setState(before => (before.closest === closest ? before : { active: held.index, closest }))
    return closest
  }
  const end = () => {
    clearInterval(steps.current)
    drag.current = undefined
    setState({})
  }

  function scrollBy(direction: 1 | -1, held: Drag, step: number) {
    const { y } = placeOf(held)
    const { height, onHittingTop, onHittingBottom } = newest.current
    // On the first and the last row there is nothing further to scroll to.
    if (direction < 0 ? y <= 0 : y + step >= height) return clearInterval(steps.current)
    held.scrolled += direction * step
    Animated.timing(position, { toValue: placeOf(held), duration: STEP_TIME, useNativeDriver: false }).start()
    choose(held)
    if (direction < 0) onHittingTop?.(step)
    else onHittingBottom?.(step)
  }

  return {
    ...state,
    position,

    hold(index: number, touch: Touch) {
      clearTimeout(cancelling.current)
      drag.current = { index, from: touch, at: touch, scrolled: 0, hasMoved: false }
      const { x, y } = newest.current.places[index]!
      position.setValue({ x, y })
      setState({ active: index, closest: index })
      newest.current.onStart?.()
    },

    move(touch: Touch) {
      const held = drag.current
      if (!held) return
      held.at = touch
      held.hasMoved = true
      position.setValue(placeOf(held))
      choose(held)
      clearInterval(steps.current)
      const step = newest.current.places[held.index]!.height
      const direction = touch.absoluteY >= newest.current.window.height - step ? 1 : touch.absoluteY <= step ? -1 : 0
      if (direction) steps.current = setInterval(() => scrollBy(direction, held, step), STEP_TIME)
    },

    release() {
      const held = drag.current
      if (!held) return
      if (!held.hasMoved) return this.cancelSoon()
      const closest = choose(held)
      end()
      newest.current.onDrop(held.index, closest)
    },

    /** After a press, and after a block that was lifted and put back. */
    cancelSoon() {
      clearTimeout(cancelling.current)
      cancelling.current = setTimeout(() => {
        end()
        newest.current.onCancel?.()
      }, CANCEL_TIME)
    }
  }
}
