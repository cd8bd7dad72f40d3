import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconPerson = createIcon(
  { width: 16, height: 16, fill: '#5A6067' },
  <Path d="M14.43 13.75a0.5 0.5 0 0 1-0.43 0.25H2a0.5 0.5 0 0 1-0.43-0.75c0.95-1.65 2.42-2.83 4.13-3.38a4.5 4.5 0 1 1 4.6 0c1.71 0.56 3.18 1.74 4.13 3.38A0.5 0.5 0 0 1 14.43 13.75Z" />
)
