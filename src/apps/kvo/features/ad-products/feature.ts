import type { AD_PRODUCT } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import type { ActionPlace } from '../../stores/credits/originOf'
import type { Listing } from '../../stores/listings/Listing'
import { en } from './texts/en'
import { th } from './texts/th'

type AdProductTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends AdProductTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `place`: from where the agent buys, if not from the listings. */
    [AD_PRODUCT]: { listing: Listing; productType: string; place?: ActionPlace }
  }
}

/** One ad product of one listing. */
export const adProducts: Feature = {
  texts: { en, th }
}
