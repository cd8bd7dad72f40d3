import { glyph } from './glyph'

export const ArrowTriangleBottomFill = glyph('M128,192,16,64H240Z')
