import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const Filter = createIcon(
  { width: 16, height: 16, fill: '#0D1011' },
  <Path
    d="M1.5 4h5.6a2 2 0 0 1 3.8 0h3.6v1.25h-3.6a2 2 0 0 1-3.8 0H1.5zM1.5 10.75h2.6a2 2 0 0 1 3.8 0h6.6V12H7.9a2 2 0 0 1-3.8 0H1.5zM9 3.9a.75.75 0 1 0 0 1.5.75.75 0 0 0 0-1.5zM6 10.65a.75.75 0 1 0 0 1.5.75.75 0 0 0 0-1.5z"
    fillRule="evenodd"
  />
)
