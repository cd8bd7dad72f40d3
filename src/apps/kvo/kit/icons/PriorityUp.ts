/*
 * Two filled chevrons pointing up, one 72 units below the other.
 */
import { glyph } from '@vimble/icons/glyph'

export const PriorityUp = glyph('M128 40 216 128l-17 17-71-71-71 71-17-17zM128 112l88 88-17 17-71-71-71 71-17-17z')
