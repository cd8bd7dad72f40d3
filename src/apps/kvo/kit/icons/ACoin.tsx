import type { DrawingProps } from '@vimble/drawing/DrawingProps'
import { Circle, Path, Svg } from '@vimble/drawing/shapes'

/** Icon for ad credits. */
export const ACoin = (props: DrawingProps) => (
  <Svg width={24} height={23} viewBox="0 0 24 23" {...props}>
    <Circle cx={12} cy={11.5} r={11} fill="#999" />
    <Circle cx={12} cy={11.5} r={8.75} fill="silver" />
    <Path
      d="M8.5 16L12 6.5L15.5 16M9.7 13h4.6"
      fill="none"
      stroke="#fff"
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
