/*
 * Two filled chevrons pointing down, one 72 units above the other.
 */
import { glyph } from '@vimble/icons/glyph'

export const PriorityDown = glyph('M128 216 40 128l17-17 71 71 71-71 17 17zM128 144 40 56l17-17 71 71 71-71 17 17z')
