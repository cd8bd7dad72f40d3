import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconLeadWarm = createIcon(
  { width: 16, height: 16, fill: '#CC4100' },
  <Path
    d="M2.5 6.5h9V7h.7a2.3 2.3 0 0 1 0 4.6h-1A4 4 0 0 1 7.5 14h-1a4 4 0 0 1-4-4zm9 2v1.5h.7a.8.8 0 0 0 0-1.5zM4.7 2h1v3h-1zM8.3 2h1v3h-1z"
    fillRule="evenodd"
  />
)
