import { useEffect, useRef, useState } from 'react'
import { Animated, Platform } from 'react-native'
import { DotSize, MAX_VISIBLE_DOTS } from './dotStates'

const DOT_ITEM_WIDTH = 18
const TURN_DURATION = 350

/** How many times its size the current dot stretches while the pages turn by themselves. */
export const DOT_EXPAND_SCALE = 4
export const DOT_SWITCH_ANIMATION_DURATION = 500
/** How much wider that makes the row. */
export const STRETCHED_ROOM = DotSize.Regular * (DOT_EXPAND_SCALE - 2)
/** How long a page stays, in milliseconds. */
export const DOT_FILLING_DURATION = 3000
/** Where the filling of a stretched dot begins. */
export const HIDDEN_FILLING = -DotSize.Regular * (DOT_EXPAND_SCALE - 1)
const useNativeDriver = Platform.OS !== 'web'

/** Goes to a new target from where it stands. */
export function useAnimatedTo(toValue: number, duration: number, isNative = false) {
  const [value] = useState(() => new Animated.Value(toValue))
  const target = useRef(toValue)
  useEffect(() => {
    if (target.current === toValue) return
    target.current = toValue
    Animated.timing(value, { toValue, duration, useNativeDriver: isNative && useNativeDriver }).start()
  }, [value, toValue, duration, isNative])
  return value
}

/** What moves when the page changes: the colours of the dots, and the window through which a long row is seen. */
export function useDotPaginationAnimation(currentIndex: number, totalCount: number, isStretched: boolean) {
  const hiddenBefore = Math.min(Math.max(0, currentIndex - 3), Math.max(0, totalCount - MAX_VISIBLE_DOTS))
  const extra = isStretched ? STRETCHED_ROOM : 0
  return {
    swipeAnimation: useAnimatedTo(currentIndex, TURN_DURATION),
    scrollOffset: useAnimatedTo(-DOT_ITEM_WIDTH * hiddenBefore, TURN_DURATION, true),
    animatedViewportWidth: useAnimatedTo(DOT_ITEM_WIDTH * MAX_VISIBLE_DOTS + extra, DOT_SWITCH_ANIMATION_DURATION)
  }
}
