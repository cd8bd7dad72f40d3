import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const DiscountTag = createIcon(
  { width: 20, height: 21 },
  <Path
    d="M3 2.5h6.9a1.5 1.5 0 0 1 1.06.44l7.1 7.1a1.5 1.5 0 0 1 0 2.12l-5.9 5.9a1.5 1.5 0 0 1-2.12 0l-7.1-7.1A1.5 1.5 0 0 1 1.5 9.9V4A1.5 1.5 0 0 1 3 2.5zm2.7 2.7a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3z"
    fill="#E03C31"
    fillRule="evenodd"
  />
)
