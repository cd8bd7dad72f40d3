import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Svg } from '@vimble/drawing/shapes'
import { memo, type ReactNode } from 'react'

interface Frame {
  width: number
  height: number
  /** The colour of shapes that have none of their own, until a screen gives another. */
  fill?: string
}

/**
 * An icon in its own size. A larger box leaves room beside it, a smaller one cuts it off: screens place some icons
 * in that way. What is drawn in several sizes has a `viewBox` or comes from the design system.
 */
export const createIcon = ({ fill = 'none', ...size }: Frame, drawing: ReactNode) =>
  memo((props: DrawingProps) => (
    <Svg {...size} {...props} fill={props.fill ?? fill}>
      {drawing}
    </Svg>
  ))
