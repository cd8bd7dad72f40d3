/*
 * Two open arcs, each with an arrowhead at one end, that together suggest a clockwise or
 * anticlockwise turn.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const Refresh = createIcon(
  { width: 17, height: 16 },
  <Path
    d="M14 7a5.7 5.7 0 0 0-10.3-2M3.5 2v3h3M3 9a5.7 5.7 0 0 0 10.3 2M13.5 14v-3h-3"
    fill="none"
    stroke="#2C2C2C"
    strokeWidth={1.25}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
