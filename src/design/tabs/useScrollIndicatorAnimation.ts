import { type SharedValue, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'

/** Width of a scroll button, and the space that the tabs leave for it. */
export const INDICATOR_WIDTH = 48
/** The scroll button disappears at this distance from the end. */
const SCROLL_BUTTON_THRESHOLD = 20
const OFFSET = 10

/** Shows the scroll button of a side while there are more tabs on that side. */
export function useScrollIndicatorAnimation(
  side: 'left' | 'right',
  contentWidth: SharedValue<number>,
  containerWidth: SharedValue<number>,
  scrollX: SharedValue<number>
) {
  const isVisible = useDerivedValue(() => {
    const hidden = contentWidth.value - containerWidth.value
    const hiddenDistance = side === 'left' ? scrollX.value : hidden - scrollX.value
    return hidden > 0 && hiddenDistance > SCROLL_BUTTON_THRESHOLD
  })
  return useAnimatedStyle(() => ({
    opacity: withTiming(isVisible.value ? 1 : 0),
    transform: [{ translateX: withTiming(isVisible.value ? 0 : side === 'left' ? -OFFSET : OFFSET) }],
    pointerEvents: isVisible.value ? 'auto' : 'none'
  }))
}
