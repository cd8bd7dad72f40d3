import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const LeadStatusHot = createIcon(
  { width: 64, height: 65 },
  <>
    <Circle cx={32} cy={32.5} r={32} fill="#FFD1BC" />
    <Path
      d="M33 11c2.5 10 16 16 16 30a17 17 0 0 1-34 0c0-8 4-13 9-18 1 4 2.5 6 5 7.5C28.5 23 29 16 33 11z"
      fill="#E03C31"
    />
    <Path d="M32.5 33c1.5 5 7 7.5 7 13.5a7.5 7.5 0 0 1-15 0c0-6 6-8.5 8-13.5z" fill="#FCB40A" />
  </>
)
