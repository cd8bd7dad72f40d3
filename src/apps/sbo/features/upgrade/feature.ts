import { late } from '@vimble/foundation/late'
import type { Feature } from '../../kit/Feature'
import type { UpgradeRoutes } from './routes'
import { texts } from './texts'

type UpgradeTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends UpgradeTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes extends UpgradeRoutes {}
}

/** Tiers for listings, and what they cost. */
export const upgrade: Feature = {
  texts,
  rootScreens: {
    Confirmation: { component: late(async () => (await import('./summary/QuoteSummary')).QuoteSummary) }
  }
}
