import { Path, Svg } from '@vimble/drawing/shapes'
import { StyleSheet } from 'react-native'

interface VerticalLineProps {
  x: number
  color: string
  containerHeight: number
}

/** Vertical line at the selected day. The chart itself marks the day's data point. */
export function VerticalLine({ x, color, containerHeight }: VerticalLineProps) {
  return (
    <Svg width={2} height={containerHeight} style={[styles.line, { left: x - 1 }]}>
      <Path d={`M1 0V${0.9 * containerHeight}`} stroke={color} strokeDasharray="5 5" strokeDashoffset={-1} />
    </Svg>
  )
}

const styles = StyleSheet.create({ line: { position: 'absolute', top: 0, pointerEvents: 'none' } })
