import { glyph } from './glyph'

export const SboLogoOutline = glyph(
  'M128,24A104,104,0,1,0,232,128,104.11,104.11,0,0,0,128,24Zm0,192a88,88,0,1,1,88-88A88.1,88.1,0,0,1,128,216ZM168,72H88v66h60v26H88v20h80V118H108V92h60Z'
)
