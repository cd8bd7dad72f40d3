import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { BUY_AD_CREDITS } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import type { InAppPurchaseStore } from './InAppPurchaseStore'
import { adCreditStyles } from './styles'
import { en } from './texts/en'
import { th } from './texts/th'

type AdCreditTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends AdCreditTexts {}
}
declare module '../../stores/Stores' {
  interface Stores {
    inAppPurchase: InAppPurchaseStore
  }
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [BUY_AD_CREDITS]: undefined
  }
}

const BuyAdCredits = lazyComponent(async () => (await import('./BuyAdCreditsScreen')).BuyAdCreditsScreen)

/** Packs of ad credits, sold by the phone's app store. */
export const adCredits: Feature = {
  texts: { en, th },
  themeSections: adCreditStyles,
  // A root screen, so that it can also open above the listing editors, which send agents without enough credits here.
  rootScreens: {
    [BUY_AD_CREDITS]: {
      component: BuyAdCredits,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'buy_ad_credits.title' }))
    }
  },
  pageViews: { [BUY_AD_CREDITS]: 'Buy Ad Credits' },
  stores: {
    inAppPurchase: {
      make: root =>
        new (require('./InAppPurchaseStore') as typeof import('./InAppPurchaseStore')).InAppPurchaseStore(root)
    }
  }
}
