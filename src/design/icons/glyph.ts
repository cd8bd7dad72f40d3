import type { Glyph } from '../icon/Glyph'
import { drawPath } from './drawPath'

// Most drawings are Phosphor Icons, under the licence beside this file.
function draw(path: string, viewBox: string, ownColour?: string): Glyph {
  return ({ fill, width = 24, height = 24, ...rest }) =>
    drawPath(path, { ...rest, width, height, viewBox, fill: ownColour ?? fill } as { viewBox: string })
}

/** A drawing of one path, filled with one colour. */
export const glyph = (path: string) => draw(path, '0 0 256 256')
/** The same grid with more room around the drawing. */
export const smallGlyph = (path: string) => draw(path, '-32 -32 320 320')
/** A brand's mark, which keeps its colour whatever it is filled with. */
export const colourGlyph = (colour: string, path: string) => draw(path, '0 0 256 256', colour)
