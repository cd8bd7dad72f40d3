import { type SharedValue, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'

/** The width of a scroll button, and the room that the tabs leave for it. */
export const INDICATOR_WIDTH = 48
/** So close to its end, the strip has nothing more to show. */
const SCROLL_BUTTON_THRESHOLD = 20
const OFFSET = 10

/** Shows a side's scroll button while there are tabs beyond that side. */
export function useScrollIndicatorAnimation(
  side: 'left' | 'right',
  contentWidth: SharedValue<number>,
  containerWidth: SharedValue<number>,
  scrollX: SharedValue<number>
) {
  const isWanted = useDerivedValue(() => {
    const hidden = contentWidth.value - containerWidth.value
    const beyond = side === 'left' ? scrollX.value : hidden - scrollX.value
    return hidden > 0 && beyond > SCROLL_BUTTON_THRESHOLD
  })
  return useAnimatedStyle(() => ({
    opacity: withTiming(isWanted.value ? 1 : 0),
    transform: [{ translateX: withTiming(isWanted.value ? 0 : side === 'left' ? -OFFSET : OFFSET) }],
    pointerEvents: isWanted.value ? 'auto' : 'none'
  }))
}
