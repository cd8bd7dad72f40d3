/*
 * Draws the outline of a raised thumb in a fixed box and colour.
 */
import { Path, Svg } from '@vimble/drawing/shapes'
import { memo } from 'react'

/**
 * Takes no props, so a size or colour passed in has no effect.
 */
export const ThumbsUp = memo(() => (
  <Svg width={24} height={24} fill="none">
    <Path
      d="M7.5 10.5 11 3.5a2.8 2.8 0 0 1 2.8 2.8v2.5h5a1.6 1.6 0 0 1 1.6 1.8l-1.1 8a1.6 1.6 0 0 1-1.6 1.4H7.5M3.5 10.5h4V20h-4z"
      fill="none"
      stroke="#0D1011"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
))
