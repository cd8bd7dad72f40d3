import type { ReactNode } from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View
} from 'react-native'
import { useValue } from '../../../base/hooks/useValue'

/** Distance from the top of a card to the bottom of its menu icon. */
const menuIconBottom = 24

/**
 * Tracks the position of the first card, for a tooltip that is rendered above the list. In the list, the second card
 * would cover the tooltip.
 */
export function useFirstCardPosition() {
  const headerHeight = useValue(new Animated.Value(0))
  const scrolled = useValue(new Animated.Value(0))
  const translateY = useValue(Animated.subtract(headerHeight, scrolled))
  return {
    translateY,
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      headerHeight.setValue(nativeEvent.layout.height + menuIconBottom),
    trackScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrolled.setValue(nativeEvent.contentOffset.y)
  }
}

interface TipOverFirstCardProps {
  translateY: Animated.AnimatedSubtraction<number>
  children: ReactNode
}

export const TipOverFirstCard = ({ translateY, children }: TipOverFirstCardProps) => (
  <View style={styles.window}>
    <Animated.View style={[styles.place, { transform: [{ translateY }] }]}>{children}</Animated.View>
  </View>
)

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  place: { pointerEvents: 'box-none' }
})
