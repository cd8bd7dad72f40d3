/*
 * Gear outline around a small circle. The teeth span y 3.5 to 21.5, so both shapes share the
 * centre 12, 12.5 in a box of height 25.
 */
import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const SettingsOutlined = createIcon(
  { width: 24, height: 25 },
  <>
    <Circle cx={12} cy={12.5} r={3} fill="none" stroke="#0D1011" strokeWidth={1.5} />
    <Path
      d="M10.3 3.5h3.4l.6 2.5 1.9 1.1 2.5-.7 1.7 3-1.9 1.8v2.6l1.9 1.8-1.7 3-2.5-.7-1.9 1.1-.6 2.5h-3.4l-.6-2.5-1.9-1.1-2.5.7-1.7-3 1.9-1.8v-2.6L3.6 9.4l1.7-3 2.5.7L9.7 6z"
      fill="none"
      stroke="#0D1011"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
)
