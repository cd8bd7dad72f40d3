/*
 * Draws a steaming cup on a pale disc. The disc has radius 32 around y 32.5, so it spans 0.5 to
 * 64.5 in the box of height 65.
 */
import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const LeadStatusWarm = createIcon(
  { width: 64, height: 65 },
  <>
    <Circle cx={32} cy={32.5} r={32} fill="#FFF0E9" />
    <Path
      d="M25 15c-3 4 3 5 0 9M33 15c-3 4 3 5 0 9"
      fill="none"
      stroke="#FF9869"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M16 29h28v10a12 12 0 0 1-12 12h-4a12 12 0 0 1-12-12z" fill="#CC4100" />
    <Path
      d="M44 32h3a5 5 0 0 1 0 10h-3.5"
      fill="none"
      stroke="#CC4100"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
)
