import { glyph } from '@vimble/icons/glyph'

export const LightBulb = glyph(
  'M128,24a76,76,0,0,0-44,138c8,6,12,14,12,22h64c0-8,4-16,12-22A76,76,0,0,0,128,24ZM104,200h48a8,8,0,0,1,0,16H104a8,8,0,0,1,0-16ZM116,228h24a8,8,0,0,1,0,16H116a8,8,0,0,1,0-16Z'
)
