/*
 * Draws a row of dots that follows a carousel's page through a Reanimated shared value. The
 * carousel writes the page number, and each dot compares it with its own index, so a page change
 * recolours the dots without rendering React components again.
 */
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated'

interface CarouselBulletsDotProps {
  index: number
  activeIndex: SharedValue<number>
}

export function CarouselBulletsDot({ index, activeIndex }: CarouselBulletsDotProps) {
  const { color } = useVimble()
  // The fallbacks make sure that the animation below has a colour at both ends, even if the theme
  // returns none.
  const active = color('icon/active/primary') ?? 'transparent'
  const inactive = color('fill/neutral/tertiary') ?? 'white'
  // Both indexes count from 0. On a change from page 0 to 1, dot 0 fades to inactive while dot 1
  // fades to active.
  const animatedStyle = useAnimatedStyle(() => ({
    backgroundColor: withTiming(activeIndex.value === index ? active : inactive)
  }))
  return <Animated.View testID="lexmire-promo-dot" style={[styles.dot, animatedStyle]} />
}

interface CarouselBulletsProps {
  length: number
  currentIndex: SharedValue<number>
}

/** A dot for each page of a carousel, with the current one highlighted. */
export function CarouselBullets({ length, currentIndex }: CarouselBulletsProps) {
  const { spacing } = useVimble()
  return (
    <Surface
      aria-hidden
      backgroundColor="fill/neutral/secondary"
      elevation="soft/down/small"
      borderRadius="large"
      style={[styles.row, { gap: spacing('x1'), padding: spacing('x1') }]}
    >
      {Array.from({ length }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: dots are identified by their page number
        <CarouselBulletsDot key={index} index={index} activeIndex={currentIndex} />
      ))}
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { width: 8, height: 8, borderRadius: 4 }
})
