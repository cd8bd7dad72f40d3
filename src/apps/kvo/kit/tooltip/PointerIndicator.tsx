import { drawPath } from '@vimble/icons/drawPath'
import { useVimble } from '@vimble/packages/kelvaro'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { ArrowSide } from './placement'
import { POINTER_SIZE } from './placeTip'

interface PointerIndicatorProps {
  style?: StyleProp<ViewStyle>
  fillColor?: string
  direction?: ArrowSide
}

const turns: Record<ArrowSide, string> = { up: '0deg', right: '90deg', down: '180deg', left: '270deg' }
const triangle = 'M7.6 0.96L12 8L9.5399e-08 8L4.4 0.96C5.2 -0.32 6.8 -0.32 7.6 0.96Z'

/** Arrow of a tooltip. */
export function PointerIndicator({ style, fillColor, direction = 'up' }: PointerIndicatorProps) {
  const { color } = useVimble()
  const drawing = {
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    viewBox: '0 0 12 8',
    fill: fillColor ?? color('fill/active/tertiary')
  }
  return (
    <View style={style}>
      <View style={{ transform: [{ rotate: turns[direction] ?? turns.up }] }}>{drawPath(triangle, drawing)}</View>
    </View>
  )
}
