/*
 * Shows the promo cards as pages of a horizontal scroll view, with dots on top. Scrolling writes
 * the page number to a shared value, which the dots read, and the effect uses the same value to
 * restore the page after a resize.
 */
import { hasMouse } from '@platform/device/hasMouse'
import { injectViewId } from '@platform/react/injectViewId'
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { CarouselBullets } from './CarouselBullets'
import { PromoItem } from './PromoItem'
import { PROMO_MODULES } from './promoModules'

/** Carousel with news about Lexmire. */
export function Promo() {
  const { width } = useWindowDimensions()
  const scrollView = useAnimatedRef<Animated.ScrollView>()
  const currentIndex = useSharedValue(0)
  // Pages are as wide as the window, so the offset gives the page: at a width of 400, an offset of
  // 180 is page 0 and 220 is page 1. The width is a dependency because the handler would otherwise
  // go on dividing by the old one.
  const onScroll = useAnimatedScrollHandler(
    ({ contentOffset }) => {
      currentIndex.value = Math.round(contentOffset.x / width)
    },
    [width]
  )
  // Keep the current card in view when the window is resized.
  useEffect(() => {
    scrollView.current?.scrollTo({ x: currentIndex.value * width, animated: false })
  }, [width, scrollView, currentIndex])

  return (
    <View {...injectViewId('lexmire-promo')}>
      <Animated.ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={hasMouse()}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {PROMO_MODULES.map(promo => (
          <PromoItem key={promo.id} promo={promo} />
        ))}
      </Animated.ScrollView>
      <View style={styles.bullets}>
        <CarouselBullets length={PROMO_MODULES.length} currentIndex={currentIndex} />
      </View>
    </View>
  )
}

/**
 * The dots lie over the cards, so they let touches through to the scroll view.
 */
const styles = StyleSheet.create({ bullets: { position: 'absolute', bottom: 16, left: 32, pointerEvents: 'none' } })
