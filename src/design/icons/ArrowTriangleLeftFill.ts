import { glyph } from './glyph'

export const ArrowTriangleLeftFill = glyph('M64,128,192,16V240Z')
