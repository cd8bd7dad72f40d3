import { glyph } from '@vimble/icons/glyph'

export const Flash = glyph('M156 12 40 144h72l-12 100 116-132h-72z')
