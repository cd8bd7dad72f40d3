import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const LeadManagementCircle = createIcon(
  { width: 24, height: 24 },
  <>
    <Circle cx={12} cy={12} r={9} fill="none" stroke="#000" strokeWidth={2} />
    <Path
      d="M9 10a3 3 0 1 0 6 0 3 3 0 0 0-6 0zM6.5 18.5c1-2.3 3-3.5 5.5-3.5s4.5 1.2 5.5 3.5"
      fill="none"
      stroke="#000"
      strokeWidth={2}
      strokeLinejoin="round"
    />
  </>
)
