/*
 * Solid toolbox with a gap around its clasp. The even-odd rule leaves the opening under the handle
 * empty, whichever way it winds.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const ToolBox = createIcon(
  { width: 20, height: 19 },
  <Path
    d="M7 5V3.5A1.5 1.5 0 0 1 8.5 2h3A1.5 1.5 0 0 1 13 3.5V5h4a1.5 1.5 0 0 1 1.5 1.5V10h-5V9H12v1H8V9H6.5v1h-5V6.5A1.5 1.5 0 0 1 3 5zm1.5 0h3V3.5h-3zM1.5 11.5h5v1H8v-1h4v1h1.5v-1h5v4A1.5 1.5 0 0 1 17 17H3a1.5 1.5 0 0 1-1.5-1.5z"
    fill="#0D1011"
    fillRule="evenodd"
  />
)
