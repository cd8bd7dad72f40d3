import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconLeadHot = createIcon(
  { width: 16, height: 16, fill: '#C20000' },
  <Path d="M8.3 1c.5 2.3 4.7 4.1 4.7 8.5A5 5 0 0 1 8 14.5a5 5 0 0 1-5-5c0-2 1-3.5 2.3-4.7.2 1 .6 1.6 1.2 2C6.4 4.6 6.9 2.5 8.3 1z" />
)
