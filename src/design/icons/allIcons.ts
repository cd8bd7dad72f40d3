import type { Glyph } from '../icon/Glyph'

declare const require: {
  context(folder: string, deep: boolean, filter: RegExp): { keys(): string[]; (key: string): Record<string, Glyph> }
}

const files = require.context('.', false, /(Outline|Fill|Colour)\.ts$/)

/** All icons by name, for icon names that a server sends. Importing this loads the code of every icon. */
export const allIcons: Record<string, Glyph> = Object.assign({}, ...files.keys().map(files))
