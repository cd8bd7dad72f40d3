import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const Download = createIcon(
  { width: 16, height: 17 },
  <Path
    d="M8 2.5v8M4.8 7.5 8 10.7l3.2-3.2M2.5 11.5v2.5h11v-2.5"
    fill="none"
    stroke="#2C2C2C"
    strokeWidth={1.25}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
