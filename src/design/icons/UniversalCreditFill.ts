import { glyph } from './glyph'

export const UniversalCreditFill = glyph(
  'M128,24A104,104,0,1,0,232,128A104,104,0,0,0,128,24ZM84,76h16v60a28,28,0,0,0,56,0v-60h16v60a44,44,0,0,1-88,0Z'
)
