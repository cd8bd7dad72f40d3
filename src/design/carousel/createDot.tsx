/*
 * Draws one dot as a button that turns the carousel to its page. The pagination row passes in the
 * type, size and animated page index, while the page count and the turning functions come from the
 * carousel context. During autoplay the active dot stretches and mounts a filling that gets
 * `goToNext` as its `onEnd`, so the dot itself drives the page turns.
 */
import { Animated, Pressable, StyleSheet } from 'react-native'
import { webProps } from '../foundation/webProps'
import { HitArea } from '../surface/HitArea'
import type { CarouselBase } from './createCarouselBase'
import { DotFilling } from './DotFilling'
import { DotSize, type DotState, DotType } from './dotStates'
import {
  DOT_SWITCH_ANIMATION_DURATION,
  HIDDEN_FILLING,
  STRETCHED_EXTRA_WIDTH,
  useAnimatedTo
} from './useDotPaginationAnimation'

interface DotProps extends Omit<DotState, 'key'> {
  isAutoplaying: boolean
  /** Animated index of the current page. */
  swipeAnimation: Animated.Value
  isDark: boolean
}

const DOT_SIZE_ANIMATION_DURATION = 200
const DOT_SLOT_WIDTH = 12
const hitSlop = 8

/**
 * Created once at module level, because a new component type on each render would remount the
 * button and lose its focus.
 */
const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

export const createDot = ({ useVimble, useCarousel }: CarouselBase) =>
  function Dot({ type, size, pageIndex, isAutoplaying, swipeAnimation, isDark }: DotProps) {
    const { color } = useVimble()
    const { totalCount, goTo, goToNext } = useCarousel()
    const isActive = type === DotType.Active
    const isPlaying = isActive && isAutoplaying

    // The size doubles as the height in points: 8 for a regular dot, 4 for a small one. The native
    // driver can't animate heights, widths or colours, so these values run in JavaScript.
    const height = useAnimatedTo(size, DOT_SIZE_ANIMATION_DURATION)
    // Goes from 0 to 1 as the dot stretches. At 1, the slot is 12 + 16 = 28 wide and a regular dot
    // 8 + 24 = 32, so the dot juts out by 2 on each side, which the slot's margin of 3 absorbs.
    const widthAnimation = useAnimatedTo(isPlaying ? 1 : 0, DOT_SWITCH_ANIMATION_DURATION)
    const stretched = (by: number) => Animated.multiply(widthAnimation, by)
    const inactiveColor = color('icon/inactive/tertiary')
    const activeColor = color(isDark ? 'icon/active/primary' : 'icon/active/tertiary')
    // Halfway from page 2 to page 3 the value is 2.5, and both dots have the colour midway.
    // Clamping keeps dots further away at the inactive colour.
    const backgroundColor = swipeAnimation.interpolate({
      inputRange: [pageIndex - 1, pageIndex, pageIndex + 1],
      outputRange: [inactiveColor, activeColor, inactiveColor],
      extrapolate: 'clamp'
    })

    // While playing, the base takes the inactive colour so that the filling stands out. The
    // 8-point layer at the start lies on top and continues the colour fade there.
    return (
      <AnimatedPressable
        role="button"
        aria-label={`${pageIndex + 1} / ${totalCount}`}
        accessibilityState={{ selected: isActive }}
        {...webProps({ 'aria-current': isActive })}
        hitSlop={hitSlop}
        // Don't disable the active dot, or it loses the keyboard focus.
        onPress={isActive ? undefined : () => goTo(pageIndex)}
        style={[styles.place, { width: Animated.add(stretched(STRETCHED_EXTRA_WIDTH), DOT_SLOT_WIDTH) }]}
      >
        <HitArea slop={hitSlop} />
        <Animated.View
          style={[
            styles.dot,
            {
              height,
              width: Animated.add(height, stretched(-HIDDEN_FILLING)),
              backgroundColor: isPlaying ? inactiveColor : backgroundColor
            }
          ]}
        >
          {isPlaying && (
            <>
              <DotFilling onEnd={goToNext} style={[styles.fill, { backgroundColor: activeColor }]} />
              <Animated.View style={[styles.start, { backgroundColor }]} />
            </>
          )}
        </Animated.View>
      </AnimatedPressable>
    )
  }

const styles = StyleSheet.create({
  place: { height: 12, marginHorizontal: 3, alignItems: 'center', justifyContent: 'center' },
  dot: { borderRadius: 4, overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 4 },
  start: { position: 'absolute', top: 0, bottom: 0, left: 0, width: DotSize.Regular, borderRadius: 4 }
})
