import { glyph } from './glyph'

export const AdCreditFill = glyph(
  'M128,24A104,104,0,1,0,232,128A104,104,0,0,0,128,24ZM119,72h18l43,108h-18l-10-26h-48l-10,26h-18ZM128,95l-17,43h34Z'
)
