import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const ErrorIcon = createIcon(
  { width: 24, height: 24 },
  <Path
    d="M10.7 4.3 2.9 17.8A1.5 1.5 0 0 0 4.2 20h15.6a1.5 1.5 0 0 0 1.3-2.2L13.3 4.3a1.5 1.5 0 0 0-2.6 0zM12 9.5v4M12 16.7v.1"
    fill="none"
    stroke="#C20000"
    strokeWidth={1.75}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
