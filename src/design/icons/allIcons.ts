import type { Glyph } from '../icon/Glyph'

declare const require: {
  context(folder: string, deep: boolean, filter: RegExp): { keys(): string[]; (key: string): Record<string, Glyph> }
}

const files = require.context('.', false, /(Outline|Fill|Colour)\.ts$/)

/** Every drawing of the set by its name, for names that come from outside. It brings all their scripts along. */
export const allIcons: Record<string, Glyph> = Object.assign({}, ...files.keys().map(files))
