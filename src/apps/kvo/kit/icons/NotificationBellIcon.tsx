/*
 * Bell outline that fills only the top left of its 24 by 24 box, with space right and below.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const NotificationBellIcon = createIcon(
  { width: 24, height: 24 },
  <Path
    d="M3.3 11.3 4.5 9.5V6.7a3.5 3.5 0 0 1 7 0v2.8l1.2 1.8zM6.5 13.5a1.6 1.6 0 0 0 3 0M8 1.5v1.5"
    fill="none"
    stroke="#5a6067"
    strokeWidth={1.25}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
