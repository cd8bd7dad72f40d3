import { glyph } from './glyph'

export const ArrowTriangleTopFill = glyph('M128,64,240,192H16Z')
