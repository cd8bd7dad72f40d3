import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

/** Icon of a button that reverses the sort order. */
export const VerticalSwitch = createIcon(
  { width: 16, height: 16 },
  <Path
    d="M6.5 16.5v-13M3 7l3.5-3.5L10 7M13.5 3.5v13M10 13l3.5 3.5L17 13"
    fill="none"
    stroke="#0d1011"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
