/*
 * Draws a full background circle and, on top of it, a second circle whose single dash is shifted
 * to reveal only the completed part. An effect animates the shift whenever `progress` changes,
 * while the number in the middle and the accessibility value change at once. All measurements
 * derive from the window's width and the stroke's width.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { AnimatedCircle } from '@vimble/drawing/AnimatedCircle'
import { Circle, Defs, LinearGradient, Stop, Svg } from '@vimble/drawing/shapes'
import { useReference } from '@vimble/drawing/useReference'
import { memo, useEffect } from 'react'
import { Animated, Easing, useWindowDimensions, View } from 'react-native'
import { useValue } from '../../base/hooks/useValue'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { Platform } from '../theme/Platform'

interface CircularProgressProps {
  id?: string
  /** Progress, from 0 to 1. */
  progress?: number
  progressBgColor?: string
  /** Colour at the lower end of the ring. */
  linearGradientStartColor?: string
  /** Colour at the upper end of the ring. */
  linearGradientStopColor?: string
  progressWidth?: number
}

/** Progress ring, half as wide as the screen. */
export const CircularProgress = memo(
  ({
    id,
    progress = 0,
    progressBgColor = '#F2F2F2',
    linearGradientStartColor = '#0FB9BF',
    linearGradientStopColor = '#007C80',
    progressWidth = Platform.SizeScale(16)
  }: CircularProgressProps) => {
    const { circularProgressStyle: styles } = useTheme()
    // `id` names the gradient in the drawing's definitions, and `url` makes the upper circle's
    // stroke refer to it.
    const { id: gradient, url } = useReference()
    const size = useWindowDimensions().width / 2
    // A stroke lies half inside and half outside its path, so the full stroke width is taken off
    // the diameter. With a window 400 wide and a stroke of 16, `size` is 200 and the radius 92,
    // and the outer edge reaches exactly 100.
    const radius = (size - progressWidth) / 2
    // The circumference serves as the dash length. At a radius of 92 it is about 578, so a
    // progress of 0.25 ends at an offset of about 434, which leaves a quarter visible.
    const length = 2 * Math.PI * radius

    const animatedProgress = useValue(new Animated.Value(0))
    useEffect(() => {
      const animation = Animated.timing(animatedProgress, {
        toValue: progress,
        duration: 500,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false
      })
      animation.start()
      // Stops the running animation on unmount or before a new target. The next one continues from
      // the value reached so far.
      return () => animation.stop()
    }, [animatedProgress, progress])

    const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: progressWidth, fill: 'none' }
    // Not clamped, so callers have to keep `progress` between 0 and 1.
    const percent = Math.round(progress * 100)
    return (
      <View
        {...injectViewId(id && `${id}-container`)}
        role="progressbar"
        aria-valuenow={percent}
        aria-valuemin={0}
        aria-valuemax={100}
        style={styles.container}
      >
        <View style={styles.drawing}>
          <Svg width={size} height={size}>
            <Defs>
              {/* The drawing is rotated by 90 degrees, so its left side appears at the bottom. */}
              <LinearGradient id={gradient} x1="0" y1="0" x2="100%" y2="0">
                <Stop offset="0%" stopColor={linearGradientStartColor} />
                <Stop offset="100%" stopColor={linearGradientStopColor} />
              </LinearGradient>
            </Defs>
            <Circle {...ring} stroke={progressBgColor} />
            <AnimatedCircle
              {...ring}
              stroke={url}
              strokeLinecap="round"
              strokeDasharray={length}
              strokeDashoffset={animatedProgress.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
            />
          </Svg>
        </View>
        <View style={[styles.titleContainer, { height: size }]}>
          <Text id={id && `${id}-title`} style={styles.title}>
            {percent}
          </Text>
          <Text style={styles.percent}>%</Text>
        </View>
      </View>
    )
  }
)
