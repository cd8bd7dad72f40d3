import { glyph } from './glyph'

export const BulletPointOutline = glyph('M156,128a28,28,0,1,1-28-28A28,28,0,0,1,156,128Z')
