import type { Feature } from '../../kit/Feature'
import { texts } from './texts'

type UpgradeTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends UpgradeTexts {}
}

/** Tiers for listings, and what they cost. */
export const upgrade: Feature = { texts }
