import type { en } from './en'
import type { en as signedIn } from './signedIn/en'

type SharedTexts = typeof en & typeof signedIn

/** All texts by ID. Each feature declares its own. */
export interface Texts extends SharedTexts {}

export type TextId = keyof Texts

/** Texts of a feature. Builds for markets without Thai leave out `th`. */
export interface TextTables {
  en: Partial<Texts>
  th?: Partial<Translated<Texts>>
}

/** The same texts in another language. */
export type Translated<T> = { readonly [K in keyof T]: string }
