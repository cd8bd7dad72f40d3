import type { GlyphName } from './GlyphName'
import selection from './selection.json'

const names = new Set(selection.icons.map(({ properties }) => properties.name))

/** Returns whether the icon font has a glyph with this name. */
export const isGlyph = (name: string): name is GlyphName => names.has(name)
