/*
 * Speech bubble with an exclamation mark. Its dot is a stroke 0.1 long, which the round caps make
 * visible.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const WarningIcon = createIcon(
  { width: 24, height: 24 },
  <Path
    d="M5 4h14a2 2 0 0 1 2 2v9.5a2 2 0 0 1-2 2h-4.5L12 20.5l-2.5-3H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2zM12 7.5v3.7M12 14.2v.1"
    fill="none"
    stroke="#942F00"
    strokeWidth={1.75}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
