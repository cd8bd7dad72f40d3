import type { BUY_AD_CREDITS } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import type { InAppPurchaseStore } from './InAppPurchaseStore'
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

/** Packs of ad credits that the phone's app store sells. */
export const adCredits: Feature = {
  texts: { en, th },
  stores: {
    inAppPurchase: {
      turn: 'last',
      make: root =>
        new (require('./InAppPurchaseStore') as typeof import('./InAppPurchaseStore')).InAppPurchaseStore(root)
    }
  }
}
