/*
 * Half disc with a white arrow pointing left. Only the disc takes its colour from `fill`.
 */
import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const SvgCarousalControlLeft = createIcon(
  { width: 23, height: 46, fill: '#505050' },
  <>
    <Path d="M23 0a23 23 0 0 0 0 46z" />
    <Path d="M14 17l-6 6 6 6" fill="none" stroke="#fff" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </>
)
