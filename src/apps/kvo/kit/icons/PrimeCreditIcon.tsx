import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Path, Svg } from '@vimble/drawing/shapes'

/** Icon for prime credits, in any size. `PCoinPrime` is the small one with a fixed size. */
export const PrimeCreditIcon = (props: DrawingProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Circle cx={12} cy={12} r={11} fill="#FCB40A" />
    <Circle cx={12} cy={12} r={8.75} fill="#FFCE5B" />
    <Path
      d="M9.7 17V7h3.2a2.9 2.9 0 0 1 0 5.8H9.7"
      fill="none"
      stroke="#FFF8E7"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
