/*
 * Lays out the dots of a carousel in a pill, and decides whether autoplay is running. Page and
 * autoplay state come from the context, are turned into dot states and animated values, and go
 * down to the dots, which call back into the carousel. Up to seven dots fit in a plain row; a
 * longer row slides inside a clipped window.
 */
import { useMemo } from 'react'
import { Animated, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import type { CarouselBase } from './createCarouselBase'
import { createDot } from './createDot'
import { createSoftBlur } from './createSoftBlur'
import { calculateDotStates, MAX_VISIBLE_DOTS } from './dotStates'
import { useDotPaginationAnimation } from './useDotPaginationAnimation'

export interface DotPaginationProps extends ViewProps {
  isDark?: boolean
  /** Blurs the pages behind the dots. */
  withBlur?: boolean
}

const pill = themedStyle(
  ({ color, borderRadius }: Vimble, fill: ColorToken): ViewStyle => ({
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: color(fill),
    borderRadius: borderRadius('full')
  })
)

export function createDotPagination(base: CarouselBase) {
  const { useVimble, useCarousel } = base
  // Both components are created once per base, outside the render function, so that their identity
  // is stable and the dots keep their animated values.
  const Dot = createDot(base)
  const SoftBlur = createSoftBlur(base)

  return function DotPagination({ isDark = false, withBlur = false, style, ...rest }: DotPaginationProps) {
    const { currentIndex, totalCount, loop, autoplay, isAutoplayInterrupted } = useCarousel()
    const dotStates = useMemo(() => calculateDotStates(totalCount, currentIndex), [totalCount, currentIndex])
    // Without a loop, the last page stops autoplay: with 5 pages, the dot at index 4 no longer
    // stretches or fills.
    const isAutoplaying = autoplay && !isAutoplayInterrupted && (loop || currentIndex < totalCount - 1)
    const { swipeAnimation, scrollOffset, animatedViewportWidth } = useDotPaginationAnimation(
      currentIndex,
      totalCount,
      isAutoplaying
    )

    // `key` is taken out of the spread because React wants it passed explicitly. It is the page
    // index, so each dot keeps its own animations while its type and size change.
    const dots = useMemo(
      () =>
        dotStates.map(({ key, ...dot }) => (
          <Dot key={key} {...dot} isAutoplaying={isAutoplaying} swipeAnimation={swipeAnimation} isDark={isDark} />
        )),
      [dotStates, isAutoplaying, swipeAnimation, isDark]
    )
    // Blur takes precedence over `isDark` for the fill, but the dots still get `isDark` for their
    // active colour.
    const fill = withBlur ? 'fill/transparency/primary' : isDark ? 'fill/neutral/primary' : 'fill/overlay'
    // The window is 7 * 18 = 126 wide, or 142 with a stretched dot. With 10 pages and index 5, the
    // strip moves by -36, which hides dots 0 and 1 and shows 2 to 8, the outer two of them small.
    return (
      <View {...rest} style={[pill(useVimble(), fill), style]}>
        {withBlur && <SoftBlur />}
        {totalCount > MAX_VISIBLE_DOTS ? (
          <Animated.View style={[styles.window, { width: animatedViewportWidth }]}>
            <Animated.View style={[styles.strip, { transform: [{ translateX: scrollOffset }] }]}>{dots}</Animated.View>
          </Animated.View>
        ) : (
          <View style={styles.row}>{dots}</View>
        )}
      </View>
    )
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 20 },
  window: { height: 20, overflow: 'hidden', justifyContent: 'center' },
  strip: { flexDirection: 'row', alignItems: 'center' }
})
