import { glyph } from '@vimble/icons/glyph'

export const ArrowRight = glyph(
  'M32 128a8 8 0 0 0 8 8H196.69l-58.35 58.34a8 8 0 0 0 11.32 11.32l72-72a8 8 0 0 0 0-11.32l-72-72a8 8 0 0 0-11.32 11.32L196.69 120H40A8 8 0 0 0 32 128Z'
)
