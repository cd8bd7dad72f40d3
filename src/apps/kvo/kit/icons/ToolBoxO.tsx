/*
 * Pale outline of a toolbox. The body, handle, lid line and two clasps are subpaths of one path,
 * sharing one stroke.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const ToolBoxO = createIcon(
  { width: 24, height: 25 },
  <Path
    d="M4.5 8h15A1.5 1.5 0 0 1 21 9.5v9a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 18.5v-9A1.5 1.5 0 0 1 4.5 8zM8.5 8V6A1.5 1.5 0 0 1 10 4.5h4A1.5 1.5 0 0 1 15.5 6v2M3 13.5h18M8.5 12v3M15.5 12v3"
    fill="none"
    stroke="#C1C9D2"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)
