import { layoutShift } from '@vimble/list/layoutShift'
import { useSyncExternalStore } from 'react'
import { Animated, type NativeScrollEvent } from 'react-native'
import { SEARCH_BAR_HEIGHT } from '../../../kit/styles/measures'

/** Time without scrolling after which the list counts as still, in ms. */
const REST = 150

const atTop = { isMoving: false, isSearchAway: false, isGoingDown: false }

type ListPlace = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize'>

/** Tracks the scroll position. Components subscribe to it, so that scrolling doesn't render the rows again. */
export function createListMovement() {
  const animContentOffsetY = new Animated.Value(0)
  const listeners = new Set<() => void>()
  let facts = atTop
  let contentOffsetY = 0
  let contentHeight: number | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  const tell = (next: typeof atTop) => {
    const isNew = Object.entries(next).some(([name, value]) => facts[name as keyof typeof facts] !== value)
    if (!isNew) return
    facts = next
    for (const listener of [...listeners]) listener()
  }
  return {
    animContentOffsetY,
    getOffset: () => contentOffsetY,
    getFacts: () => facts,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    onScroll({ contentOffset: { y: offset }, contentSize: { height } }: ListPlace) {
      const movement = offset - contentOffsetY
      const byAgent = movement - layoutShift(movement, height - (contentHeight ?? height))
      const isGoingDown = byAgent === 0 ? facts.isGoingDown : byAgent > 0
      contentOffsetY = offset
      contentHeight = height
      animContentOffsetY.setValue(offset)
      tell({ isMoving: true, isSearchAway: offset >= SEARCH_BAR_HEIGHT, isGoingDown: offset > 0 && isGoingDown })
      clearTimeout(timer)
      timer = setTimeout(() => tell({ ...facts, isMoving: false }), REST)
    },
    /** Resets the position for a new list. */
    begin() {
      clearTimeout(timer)
      contentOffsetY = 0
      contentHeight = undefined
      animContentOffsetY.setValue(0)
      tell(atTop)
    }
  }
}

export type ListMovement = ReturnType<typeof createListMovement>

export const useMovementFact = (movement: ListMovement, name: keyof typeof atTop): boolean =>
  useSyncExternalStore(movement.subscribe, () => movement.getFacts()[name])
