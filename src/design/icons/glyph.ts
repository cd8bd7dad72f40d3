import type { Glyph } from '../icon/Glyph'
import { drawPath } from './drawPath'

// Most icons are Phosphor Icons, under the licence next to this file.
function draw(path: string, viewBox: string, ownColour?: string): Glyph {
  return ({ fill, width = 24, height = 24, ...rest }) =>
    drawPath(path, { ...rest, width, height, viewBox, fill: ownColour ?? fill } as { viewBox: string })
}

/** Creates an icon from a single path, in one colour. */
export const glyph = (path: string) => draw(path, '0 0 256 256')
/** Creates an icon with more space around it. */
export const smallGlyph = (path: string) => draw(path, '-32 -32 320 320')
/** Creates a brand's icon, which ignores `fill` and keeps its own colour. */
export const colourGlyph = (colour: string, path: string) => draw(path, '0 0 256 256', colour)
