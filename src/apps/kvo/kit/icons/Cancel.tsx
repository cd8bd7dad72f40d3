import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

/** Close icon. */
export const Cancel = createIcon(
  { width: 24, height: 24, fill: '#0D1011' },
  <Path d="M8.26 7.2 12 10.94l3.74-3.74 1.06 1.06L13.06 12l3.74 3.74-1.06 1.06L12 13.06 8.26 16.8 7.2 15.74 10.94 12 7.2 8.26z" />
)
