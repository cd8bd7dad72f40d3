import type { GlyphName } from './GlyphName'
import selection from './selection.json'

const names = new Set(selection.icons.map(({ properties }) => properties.name))

/** Whether the font has a symbol of that name. */
export const isGlyph = (name: string): name is GlyphName => names.has(name)
