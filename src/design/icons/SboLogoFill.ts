import { glyph } from './glyph'

export const SboLogoFill = glyph(
  'M128,16a112,112,0,1,1,0,224,112,112,0,1,1,0-224ZM168,72H88v66h60v26H88v20h80V118H108V92h60Z'
)
