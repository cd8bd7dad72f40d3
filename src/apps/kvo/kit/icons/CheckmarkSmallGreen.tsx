import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

/** White checkmark in a green circle, for success messages. */
export const CheckmarkSmallGreen = createIcon(
  { width: 72, height: 72 },
  <>
    <Circle cx={36} cy={36} r={35} fill="#008549" stroke="#005730" strokeWidth={2} />
    <Path
      d="M18.5 37.5l5.6-5.6 8 8 16.2-16.9 5.7 5.4L32.2 51z"
      fill="#fff"
      stroke="#005730"
      strokeWidth={2}
      strokeLinejoin="round"
    />
  </>
)
