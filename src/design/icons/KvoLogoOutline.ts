import { glyph } from './glyph'

export const KvoLogoOutline = glyph(
  'M128,24A104,104,0,1,0,232,128,104.11,104.11,0,0,0,128,24Zm0,192a88,88,0,1,1,88-88A88.1,88.1,0,0,1,128,216ZM92,72h20v46l37-46h25l-43,53,45,59H151l-33-44-6,7v37H92Z'
)
