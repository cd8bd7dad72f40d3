import { glyph } from './glyph'

export const ArrowTriangleRightFill = glyph('M192,128,64,240V16Z')
