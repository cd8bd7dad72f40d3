import type { ValuesOf } from '@core/texts/ValuesOf'
import type { TextId, Texts } from './Texts'

/** The only language of Sembrio's texts. */
export const LANGUAGE = 'en'

const table: Partial<Record<string, string>> = {}

/** Adds texts that were loaded with a feature. */
export const addTexts = (texts: Partial<Texts>): void => void Object.assign(table, texts)

/** Returns the text with its placeholders filled in, or the ID if the text is missing. */
export const translate = <I extends TextId>(id: I, ...[values = {}]: ValuesOf<Texts[I]>): string =>
  Object.entries(values).reduce(
    (text, [name, value]) => text.replaceAll(`{${name}}`, () => String(value)),
    table[id] ?? id
  )
