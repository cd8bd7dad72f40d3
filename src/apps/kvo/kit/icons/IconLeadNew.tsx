import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconLeadNew = createIcon(
  { width: 16, height: 16, fill: '#008549' },
  <Path d="M8 2.5a5.5 5.5 0 1 0 5.5 5.5H12a4 4 0 1 1-4-4v1.8L11 3.3 8 .7zM13.2 1l.5 1.3 1.3.5-1.3.5-.5 1.3-.5-1.3-1.3-.5 1.3-.5zM8 6l.6 1.4L10 8l-1.4.6L8 10l-.6-1.4L6 8l1.4-.6z" />
)
