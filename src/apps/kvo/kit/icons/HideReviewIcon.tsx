import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const HideReviewIcon = createIcon(
  { width: 14, height: 14 },
  <Path
    d="M1.2 7C2.5 4.7 4.6 3.3 7 3.3S11.5 4.7 12.8 7c-1.3 2.3-3.4 3.7-5.8 3.7S2.5 9.3 1.2 7zM5.4 7a1.6 1.6 0 1 0 3.2 0 1.6 1.6 0 0 0-3.2 0zM2.3 1.8l9.4 10.4"
    fill="none"
    stroke="#FF661F"
    strokeWidth={1.1}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
