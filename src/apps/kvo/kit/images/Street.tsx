import { drawPath } from '@vimble/icons/drawPath'
import { useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { Colors } from '../theme'

// Draw outlines clockwise and windows counterclockwise, so that the windows become holes. The tallest house is the one
// in the logo.
const houses = [
  'M18 72V36H62V72z',
  'M70 72V50L86 38L102 50V72H91V60H81V72z',
  'M110 72V28H142V72z',
  'M150 72V33L182 8L214 33V72H192V48H172V72z',
  'M222 72V46L240 34L258 46L276 34L294 46V72z',
  'M302 72V20H330V72z',
  'M338 72V50L354 38L370 50V72H359V60H349V72z'
]

const windows = (columns: number[], rows: number[], width: number, height: number) =>
  columns.flatMap(x => rows.map(y => `M${x} ${y}v${height}h${width}v-${height}z`))

const openings = [
  ...windows([25, 36, 47], [42, 51, 60], 7, 5),
  ...windows([116, 129], [34, 43, 52, 61], 7, 5),
  ...windows([235, 271], [54], 10, 18),
  ...windows([308, 318], [27, 36, 45, 54, 63], 6, 5)
]

const path = [...houses, ...openings].join('')
const doors = 'M172 72V48h20v24zM349 72V60h10v12z'

interface StreetProps {
  /** Left edge of the visible part, as an X coordinate of the drawing. */
  from?: number
  /** Right edge of the visible part, as an X coordinate of the drawing. */
  to?: number
  height?: number
}

/** Row of houses with lit doors. The houses have the colour of the surface below, as if cut out of it. */
export function Street({ from = 0, to = 388, height = 72 }: StreetProps) {
  const frame = { viewBox: `${from} 0 ${to - from} 72`, width: '100%', height, preserveAspectRatio: 'xMidYMax meet' }
  return (
    <View style={[styles.street, { height }]} aria-hidden>
      {drawPath(path, { ...frame, fill: useVimble().color('surface') })}
      <View style={styles.doors}>{drawPath(doors, { ...frame, fill: Colors.grandis })}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  street: { marginBottom: -1 },
  doors: StyleSheet.absoluteFill
})
