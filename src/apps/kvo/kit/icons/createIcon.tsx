import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Svg } from '@vimble/drawing/shapes'
import { memo, type ReactNode } from 'react'

interface Frame {
  width: number
  height: number
  /** Default colour of shapes without their own. */
  fill?: string
}

/**
 * Creates an icon that isn't scaled: a larger box leaves space around it, a smaller one clips it. Some screens position
 * icons that way. Use a `viewBox` or the design system for icons in several sizes.
 */
export const createIcon = ({ fill = 'none', ...size }: Frame, drawing: ReactNode) =>
  memo((props: DrawingProps) => (
    <Svg {...size} {...props} fill={props.fill ?? fill}>
      {drawing}
    </Svg>
  ))
