import { Circle, Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const LeadStatusNewbie = createIcon(
  { width: 64, height: 65 },
  <>
    <Circle cx={32} cy={32.5} r={32} fill="#E7FFF4" />
    <Path d="M32 52V33" fill="none" stroke="#008549" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M32 36c0-9-6-14-16-14 0 9 6 14 16 14z" fill="#42BA84" />
    <Path d="M32 31c0-8 6-13 15-13 0 8-6 13-15 13z" fill="#008549" />
  </>
)
