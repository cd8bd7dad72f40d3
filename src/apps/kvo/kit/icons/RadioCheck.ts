/*
 * The ring of `Radio` with a solid dot of radius 48.
 */
import { glyph } from '@vimble/icons/glyph'

export const RadioCheck = glyph(
  'M128 24a104 104 0 1 0 0 208 104 104 0 0 0 0-208zm0 192a88 88 0 1 1 0-176 88 88 0 0 1 0 176zM128 80a48 48 0 1 0 0 96 48 48 0 0 0 0-96z'
)
