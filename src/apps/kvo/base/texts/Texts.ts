import type { en } from './en'
import type { en as signedIn } from './signedIn/en'

type SharedTexts = typeof en & typeof signedIn

/** The ids of all texts. Each feature adds its own where it declares them. */
export interface Texts extends SharedTexts {}

export type TextId = keyof Texts

/** The texts of a feature; a build for markets without Thai leaves those out. */
export interface TextTables {
  en: Partial<Texts>
  th?: Partial<Translated<Texts>>
}

/** The same texts in another language. */
export type Translated<T> = { readonly [K in keyof T]: string }
