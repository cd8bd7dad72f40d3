import { useEffect, useRef, useState } from 'react'
import { Animated, Platform } from 'react-native'
import { DotSize, MAX_VISIBLE_DOTS } from './dotStates'

const DOT_ITEM_WIDTH = 18
const TURN_DURATION = 350

/** Factor by which the current dot is stretched during autoplay. */
export const DOT_EXPAND_SCALE = 4
export const DOT_SWITCH_ANIMATION_DURATION = 500
/** Extra width of the row while a dot is stretched. */
export const STRETCHED_EXTRA_WIDTH = DotSize.Regular * (DOT_EXPAND_SCALE - 2)
/** How long autoplay shows each page, in ms. */
export const DOT_FILLING_DURATION = 3000
/** Initial horizontal offset of the filling in a stretched dot. */
export const HIDDEN_FILLING = -DotSize.Regular * (DOT_EXPAND_SCALE - 1)
const useNativeDriver = Platform.OS !== 'web'

/** Returns an animated value that moves to `toValue` whenever `toValue` changes. */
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

/** Animates the colours of the dots, and scrolls a long row to the current dot. */
export function useDotPaginationAnimation(currentIndex: number, totalCount: number, isStretched: boolean) {
  const hiddenBefore = Math.min(Math.max(0, currentIndex - 3), Math.max(0, totalCount - MAX_VISIBLE_DOTS))
  const extra = isStretched ? STRETCHED_EXTRA_WIDTH : 0
  return {
    swipeAnimation: useAnimatedTo(currentIndex, TURN_DURATION),
    scrollOffset: useAnimatedTo(-DOT_ITEM_WIDTH * hiddenBefore, TURN_DURATION, true),
    animatedViewportWidth: useAnimatedTo(DOT_ITEM_WIDTH * MAX_VISIBLE_DOTS + extra, DOT_SWITCH_ANIMATION_DURATION)
  }
}
