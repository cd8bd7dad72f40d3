import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

/** Marks a new lead at the edge of its card. */
export const NewLeadIndicator = createIcon(
  { width: 4, height: 72 },
  <Path d="M0 0a4 4 0 0 1 4 4v64a4 4 0 0 1-4 4z" fill="#C20000" />
)
