import type { en } from './en'

type SharedTexts = typeof en

/** All texts by ID. Each feature declares its own. */
export interface Texts extends SharedTexts {}

export type TextId = keyof Texts
