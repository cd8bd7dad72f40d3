import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const LeadStatusOld = createIcon(
  { width: 64, height: 65 },
  <>
    <Circle cx={32} cy={32.5} r={32} fill="#EFF1F5" />
    <Circle cx={32} cy={32.5} r={18} fill="#FFF" stroke="#5A6067" strokeWidth={3} />
    <Path
      d="M32 21.5v11l7.5 5"
      fill="none"
      stroke="#5A6067"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
)
