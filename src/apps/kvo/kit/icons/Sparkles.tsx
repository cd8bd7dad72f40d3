/*
 * One large and two small four-pointed stars in white, which show up only on a darker background.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const Sparkles = createIcon(
  { width: 16, height: 16 },
  <Path
    d="M6.5 3l1.3 3.7L11.5 8l-3.7 1.3L6.5 13 5.2 9.3 1.5 8l3.7-1.3zM12.5 1.5l.6 1.9 1.9.6-1.9.6-.6 1.9-.6-1.9L10 4l1.9-.6zM12.5 10l.5 1.5 1.5.5-1.5.5-.5 1.5-.5-1.5-1.5-.5 1.5-.5z"
    fill="#fff"
  />
)
