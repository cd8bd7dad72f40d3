import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconLeadSeller = createIcon(
  { width: 16, height: 16, fill: '#CC8100' },
  <Path d="M14.98 5.68c0 0.01 0 0.01 0 0.02L13.56 12.19a1 1 0 0 1-0.98 0.81H3.42A1 1 0 0 1 2.44 12.19L1.02 5.7c0-0.01 0-0.01 0-0.02A1 1 0 0 1 2.75 4.84l2.1 2.27 2.24-5.02a0.06 0.06 0 0 0 0-0.01 1 1 0 0 1 1.82 0 0.06 0.06 0 0 0 0 0.01l2.24 5.01L13.25 4.84a1 1 0 0 1 1.73 0.84Z" />
)
