import { late } from '@vimble/foundation/late'
import { LISTING_UPGRADE, UPGRADE_CONFIRMATION } from '../../base/navigation/screenNames'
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
    Confirmation: { component: late(async () => (await import('./summary/QuoteSummary')).QuoteSummary) },
    ExistingUpgrade: { component: late(async () => (await import('./older/ExistingUpgrade')).ExistingUpgrade) },
    [UPGRADE_CONFIRMATION]: {
      component: late(async () => (await import('./older/UpgradeConfirmation')).UpgradeConfirmation)
    },
    [LISTING_UPGRADE]: { component: late(async () => (await import('./newer/ListingUpgrade')).ListingUpgrade) }
  }
}
