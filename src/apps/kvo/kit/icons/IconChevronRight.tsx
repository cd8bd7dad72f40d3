import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconChevronRight = createIcon(
  { width: 12, height: 12 },
  <Path
    d="M4.3 2.3 8 6 4.3 9.7"
    fill="none"
    stroke="#E03C31"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
