import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const LeadStatusNormal = createIcon(
  { width: 64, height: 65 },
  <>
    <Circle cx={32} cy={32.5} r={32} fill="#E8FEFF" />
    <Circle cx={32} cy={26} r={8} fill="#007C80" />
    <Path d="M16 50c1.5-9 8-13 16-13s14.5 4 16 13z" fill="#0FB9BF" />
  </>
)
