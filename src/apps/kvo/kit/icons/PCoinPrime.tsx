import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Path, Svg } from '@vimble/drawing/shapes'

/** Small icon for prime credits. */
export const PCoinPrime = (props: DrawingProps) => (
  <Svg width={11} height={11} {...props}>
    <Circle cx={5.5} cy={5.5} r={5.5} fill="#FCB40A" />
    <Circle cx={5.5} cy={5.5} r={4.4} fill="#FFCE5B" />
    <Path
      d="M4.4 7.9V3.2h1.5a1.35 1.35 0 0 1 0 2.7H4.4"
      fill="none"
      stroke="#FFF8E7"
      strokeWidth={1}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
