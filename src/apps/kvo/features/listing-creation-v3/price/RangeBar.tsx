import { Text } from '@vimble/packages/listing-creation'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'

/** The side of the bar that a label is on. */
export const TooltipDirection = { Top: 'top', Bottom: 'bottom' } as const
type TooltipDirection = (typeof TooltipDirection)[keyof typeof TooltipDirection]

export type GradientColors = readonly [string, string, ...string[]]

interface RangeBarProps {
  colors?: GradientColors
  /** Space between each end of the bar and its filled part, in points. */
  filled?: { left: number; right: number }
}

const ticks = Array.from({ length: 15 }, (_, index) => `tick-${index}`)

export const RangeBar = ({ colors, filled }: RangeBarProps) => (
  <View style={styles.bar}>
    {colors && <LinearGradient colors={colors} start={start} end={end} style={[styles.fill, filled]} />}
    {ticks.map(name => (
      <View key={name} style={[styles.tick, colors && styles.tickOnColor]} />
    ))}
  </View>
)

interface MarkerProps {
  /** Distance from the start of the bar, in points. */
  offset: number
  color: string
}

interface MarkerLabelProps {
  label: string
  offset: number
  direction?: TooltipDirection
  /** Moves the label to the left, so that it fits. */
  isAtEnd?: boolean
  isFaint?: boolean
}

/** Marks a price on the bar. */
export const Marker = ({ offset, color }: MarkerProps) => (
  <View style={[styles.marker, { transform: [{ translateX: offset }] }]}>
    <View style={[styles.line, { backgroundColor: color }]} />
    <View style={[styles.dot, { backgroundColor: color }]} />
  </View>
)

/** Label of a marker. Render labels after all markers, or the line of one marker would cross the label of another. */
export function MarkerLabel(props: MarkerLabelProps) {
  const { label, offset, direction = 'bottom', isAtEnd = false, isFaint = false } = props
  return (
    <View style={[styles.marker, { transform: [{ translateX: offset }] }]}>
      <View style={[styles.label, styles[direction], isAtEnd && styles.atEnd]}>
        <Text typography="caption/s" color={isFaint ? 'text/inactive/primary' : undefined} numberOfLines={1}>
          {label}
        </Text>
      </View>
    </View>
  )
}

const start = { x: 0, y: 0 }
const end = { x: 1, y: 0 }
const size = 16

const styles = StyleSheet.create({
  bar: {
    height: size,
    width: '100%',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#EFF1F5',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center'
  },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, borderRadius: 16 },
  tick: { height: 4, borderLeftWidth: 1, borderColor: 'rgba(0, 0, 0, 0.07)' },
  tickOnColor: { borderColor: 'rgba(255, 255, 255, 0.17)' },
  marker: { position: 'absolute', width: size, height: size },
  dot: { width: size, height: size, borderRadius: size / 2, borderWidth: 4, borderColor: '#FFFF' },
  line: { position: 'absolute', top: -1.5 * size, left: size / 2, width: 1, height: 60 },
  label: {
    position: 'absolute',
    left: -1.2 * size,
    minWidth: 68,
    padding: 2,
    alignItems: 'center',
    backgroundColor: '#FFFFFF'
  },
  atEnd: { left: -40 },
  top: { top: -35 },
  bottom: { top: 25 }
})
