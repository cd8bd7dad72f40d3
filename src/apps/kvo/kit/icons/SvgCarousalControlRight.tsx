/*
 * Mirrors the left control, but a straight unit before the curve makes the box 24 wide.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const SvgCarousalControlRight = createIcon(
  { width: 24, height: 46, fill: '#505050' },
  <>
    <Path d="M0 0h1a23 23 0 0 1 0 46H0z" />
    <Path d="M9 17l6 6-6 6" fill="none" stroke="#fff" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </>
)
