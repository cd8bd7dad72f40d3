import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconPlayCircle = createIcon(
  { width: 21, height: 21, fill: '#0D1011' },
  <Path
    d="M10.5 1.5a9 9 0 1 0 0 18 9 9 0 0 0 0-18zm0 1.5a7.5 7.5 0 1 1 0 15 7.5 7.5 0 0 1 0-15zM8.5 7v7l5.5-3.5z"
    fillRule="evenodd"
  />
)
