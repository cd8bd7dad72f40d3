import { layoutShift } from '@vimble/list/layoutShift'
import { useSyncExternalStore } from 'react'
import { Animated, type NativeScrollEvent } from 'react-native'
import { SEARCH_BAR_HEIGHT } from '../../../kit/styles/measures'

/** The list counts as idle after this time without scrolling, in ms. */
const IDLE_TIME = 150

const atTop = { isMoving: false, isSearchAway: false, isGoingDown: false }

type ListPlace = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize'>

/** Tracks the scroll position. Components subscribe to it, so that scrolling doesn't render the rows again. */
export function createListMovement() {
  const animContentOffsetY = new Animated.Value(0)
  const listeners = new Set<() => void>()
  let state = atTop
  let contentOffsetY = 0
  let contentHeight: number | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  const notify = (next: typeof atTop) => {
    const isNew = Object.entries(next).some(([name, value]) => state[name as keyof typeof state] !== value)
    if (!isNew) return
    state = next
    for (const listener of [...listeners]) listener()
  }
  return {
    animContentOffsetY,
    getOffset: () => contentOffsetY,
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    onScroll({ contentOffset: { y: offset }, contentSize: { height } }: ListPlace) {
      const movement = offset - contentOffsetY
      const byAgent = movement - layoutShift(movement, height - (contentHeight ?? height))
      const isGoingDown = byAgent === 0 ? state.isGoingDown : byAgent > 0
      contentOffsetY = offset
      contentHeight = height
      animContentOffsetY.setValue(offset)
      notify({ isMoving: true, isSearchAway: offset >= SEARCH_BAR_HEIGHT, isGoingDown: offset > 0 && isGoingDown })
      clearTimeout(timer)
      timer = setTimeout(() => notify({ ...state, isMoving: false }), IDLE_TIME)
    },
    /** Resets the position for a new list. */
    reset() {
      clearTimeout(timer)
      contentOffsetY = 0
      contentHeight = undefined
      animContentOffsetY.setValue(0)
      notify(atTop)
    }
  }
}

export type ListMovement = ReturnType<typeof createListMovement>

export const useMovementState = (movement: ListMovement, name: keyof typeof atTop): boolean =>
  useSyncExternalStore(movement.subscribe, () => movement.getState()[name])
