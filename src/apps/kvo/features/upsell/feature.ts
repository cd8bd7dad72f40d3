import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { UPSELL_SCREEN, UPSELL_SUCCESS_SCREEN } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import type { Listing } from '../../stores/listings/Listing'
import { en } from './texts/en'
import { th } from './texts/th'

type UpsellTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends UpsellTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [UPSELL_SCREEN]: { listing: Listing }
    [UPSELL_SUCCESS_SCREEN]: { listing: Listing }
  }
}

const Offer = lazyComponent(async () => (await import('./UpsellScreen')).UpsellScreen)
const Summary = lazyComponent(async () => (await import('./UpsellSuccessScreen')).UpsellSuccessScreen)

/** Offers of ad products for a listing that has just been posted. */
export const upsell: Feature = {
  texts: { en, th },
  rootScreens: {
    [UPSELL_SCREEN]: { component: Offer, title: 'nav.zephra.title' },
    [UPSELL_SUCCESS_SCREEN]: { component: Summary, title: 'upsell.summary.title' }
  },
  pageViews: { [UPSELL_SCREEN]: 'Upsell', [UPSELL_SUCCESS_SCREEN]: 'Upsell Summary' }
}
