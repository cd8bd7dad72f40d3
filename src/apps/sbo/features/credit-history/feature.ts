import type { Feature } from '../../kit/Feature'
import { texts } from './texts'

type CreditHistoryTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends CreditHistoryTexts {}
}

/** What the agent's credits were spent on. */
export const creditHistory: Feature = { texts }
