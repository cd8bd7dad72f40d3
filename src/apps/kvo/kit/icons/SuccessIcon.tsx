/*
 * Green tick inside a circle. Both shapes are strokes without a fill, so the background shows
 * through between them.
 */
import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const SuccessIcon = createIcon(
  { width: 24, height: 24 },
  <>
    <Circle cx={12} cy={12} r={9} fill="none" stroke="#008549" strokeWidth={1.75} />
    <Path
      d="M8 12.3l2.7 2.7L16 9.5"
      fill="none"
      stroke="#008549"
      strokeWidth={1.75}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
)
