/*
 * Bell outline centred on x 12, with the clapper and the top stem as separate open strokes.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const NotificationIcon = createIcon(
  { width: 24, height: 24 },
  <Path
    d="M4.5 17 6.5 14V9.8a5.5 5.5 0 0 1 11 0V14l2 3zM9.8 20a2.4 2.4 0 0 0 4.4 0M12 2.5v1.7"
    fill="none"
    stroke="#3E4246"
    strokeWidth={1.75}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
