/*
 * Ring 16 units wide: the inner circle winds backwards, leaving a hole.
 */
import { glyph } from '@vimble/icons/glyph'

export const Radio = glyph(
  'M128 24a104 104 0 1 0 0 208 104 104 0 0 0 0-208zm0 192a88 88 0 1 1 0-176 88 88 0 0 1 0 176z'
)
