import { View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { Glyph } from '../icon/Glyph'
import { ArrowTriangleBottomFill } from '../icons/ArrowTriangleBottomFill'
import { ArrowTriangleLeftFill } from '../icons/ArrowTriangleLeftFill'
import { ArrowTriangleRightFill } from '../icons/ArrowTriangleRightFill'
import { ArrowTriangleTopFill } from '../icons/ArrowTriangleTopFill'
import type { PointerIndicatorProps } from './createPopover'
import type { Direction } from './placement'

// The arrow points back to the anchor: if the box is below the anchor (`bottom`), the arrow points up.
const icons: Record<Direction, Glyph> = {
  bottom: ArrowTriangleTopFill,
  top: ArrowTriangleBottomFill,
  right: ArrowTriangleLeftFill,
  left: ArrowTriangleRightFill
}

/** Creates a popover's arrow, in a single colour. */
export function createFilledPointer({ Icon }: Foundation) {
  return function PointerIndicator({ style, direction, fillColor = 'fill/neutral/quaternary' }: PointerIndicatorProps) {
    const icon = icons[direction]
    if (!icon) return null
    return (
      <View style={style}>
        <Icon icon={icon} width={12} height={12} color={fillColor} />
      </View>
    )
  }
}
