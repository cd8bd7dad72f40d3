import { LISTING_UPGRADE, UPGRADE_CONFIRMATION } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import type { UpgradeRoutes } from './routes'
import { texts } from './texts'

type UpgradeTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends UpgradeTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes extends UpgradeRoutes {}
}

/** Screens to buy a tier for a listing, and to confirm the cost of bulk actions. */
export const upgrade: Feature = {
  texts,
  rootScreens: {
    Confirmation: {
      component: lazyScreen('confirm', async () => (await import('./summary/QuoteSummary')).QuoteSummary)
    },
    ExistingUpgrade: {
      component: lazyScreen('upgrade_title', async () => (await import('./older/ExistingUpgrade')).ExistingUpgrade)
    },
    [UPGRADE_CONFIRMATION]: {
      component: lazyScreen(
        'confirm_upgrade',
        async () => (await import('./older/UpgradeConfirmation')).UpgradeConfirmation
      )
    },
    [LISTING_UPGRADE]: {
      component: lazyScreen('upgrade_title', async () => (await import('./newer/ListingUpgrade')).ListingUpgrade)
    }
  }
}
