import type { en } from './en'

type SharedTexts = typeof en

/** The keys of all texts. Each feature adds its own where it declares them. */
export interface Texts extends SharedTexts {}

export type TextId = keyof Texts
