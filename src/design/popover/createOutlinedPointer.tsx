import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import type { PointerIndicatorProps } from './createPopover'
import { type Direction, POINTER_HEIGHT, POINTER_WIDTH } from './placement'

const opposite: Record<Direction, Direction> = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' }

// Creates a triangle from the borders of an empty view. Only one of the borders is visible.
const triangle = themedStyle(
  ({ color }: Vimble, direction: Direction, fill: ColorToken, outlineWidth: number): ViewStyle => {
    const width = (side: Direction) => {
      if (side === opposite[direction]) return 0
      return side === direction ? POINTER_HEIGHT + outlineWidth : POINTER_WIDTH / 2 + outlineWidth
    }
    const colorOfSide = (side: Direction) => (side === direction ? color(fill) : 'transparent')
    return {
      width: 0,
      height: 0,
      backgroundColor: 'transparent',
      borderStyle: 'solid',
      borderTopWidth: width('top'),
      borderBottomWidth: width('bottom'),
      borderLeftWidth: width('left'),
      borderRightWidth: width('right'),
      borderTopColor: colorOfSide('top'),
      borderBottomColor: colorOfSide('bottom'),
      borderLeftColor: colorOfSide('left'),
      borderRightColor: colorOfSide('right')
    }
  }
)

/** Creates a popover's arrow, whose outline continues the border of the box. */
export function createOutlinedPointer({ useVimble }: Foundation) {
  return function PointerIndicator({ style, direction }: PointerIndicatorProps) {
    const vimble = useVimble()
    if (!(direction in opposite)) return null
    return (
      <View style={style}>
        <View style={triangle(vimble, direction, 'border/active/primary', 1)} />
        <View style={[triangle(vimble, direction, 'fill/neutral/quaternary', 0), styles.inner, styles[direction]]} />
      </View>
    )
  }
}

const styles = StyleSheet.create({
  inner: { position: 'absolute' },
  bottom: { top: 2, left: 1 },
  top: { top: -1, left: 1 },
  right: { top: 1, left: 2 },
  left: { top: 1, left: -1 }
})
