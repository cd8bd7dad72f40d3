import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Path, Svg } from '@vimble/drawing/shapes'

/** Small icon for ad credits, despite the name. */
export const ACoinPrime = (props: DrawingProps) => (
  <Svg width={11} height={11} {...props}>
    <Circle cx={5.5} cy={5.5} r={5.5} fill="#999" />
    <Circle cx={5.5} cy={5.5} r={4.4} fill="silver" />
    <Path
      d="M3.9 7.6L5.5 3.2L7.1 7.6M4.5 6.3h2"
      fill="none"
      stroke="#fff"
      strokeWidth={0.9}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
