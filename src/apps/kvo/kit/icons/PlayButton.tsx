/*
 * Solid triangle pointing right, with corners rounded by arcs of radius 0.8.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const PlayButton = createIcon(
  { width: 24, height: 24 },
  <Path d="M7.5 4.8v14.4a.8.8 0 0 0 1.2.7l11.3-7.2a.8.8 0 0 0 0-1.4L8.7 4.1a.8.8 0 0 0-1.2.7z" fill="#0D1011" />
)
