import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Svg } from '@vimble/drawing/shapes'

export const EllipseGradientGreen = (props: DrawingProps) => (
  <Svg width={34} height={34} {...props}>
    <Circle cx={17} cy={17} r={16} fill="none" stroke="#C1C9D2" strokeWidth={2} />
  </Svg>
)
