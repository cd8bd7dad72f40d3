import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

/** Icon for prime credits. */
export const PCoin = createIcon(
  { width: 16, height: 17 },
  <>
    <Circle cx={8} cy={8.5} r={6.75} fill="none" stroke="#2C2C2C" strokeWidth={1.25} />
    <Path
      d="M6.5 12V5.3h2a2 2 0 0 1 0 4h-2"
      fill="none"
      stroke="#2C2C2C"
      strokeWidth={1.25}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
)
