import type { ValuesOf } from '@core/texts/ValuesOf'
import type { TextId, Texts } from './Texts'

/** The only language of Sembrio's texts. */
export const LANGUAGE = 'en'

const table: Partial<Record<string, string>> = {}

/** Adds what came with the scripts of a feature. */
export const addTexts = (texts: Partial<Texts>): void => void Object.assign(table, texts)

/** The text with each value in the place that bears its name. A missing text shows its key. */
export const translate = <I extends TextId>(id: I, ...[values = {}]: ValuesOf<Texts[I]>): string =>
  Object.entries(values).reduce(
    (text, [name, value]) => text.replaceAll(`{${name}}`, () => String(value)),
    table[id] ?? id
  )
