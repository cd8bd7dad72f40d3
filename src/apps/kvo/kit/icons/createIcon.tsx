import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Svg } from '@vimble/drawing/shapes'
import { memo, type ReactNode } from 'react'

interface Frame {
  width: number
  height: number
  /** Default fill of shapes that don't set their own. */
  fill?: string
}

/**
 * Creates an icon of fixed scale: a larger box adds space around the drawing, a smaller box clips it. Some screens rely
 * on that to position icons. For icons in several sizes, use a `viewBox` or the design system.
 */
export const createIcon = ({ fill = 'none', ...size }: Frame, drawing: ReactNode) =>
  memo((props: DrawingProps) => (
    <Svg {...size} {...props} fill={props.fill ?? fill}>
      {drawing}
    </Svg>
  ))
