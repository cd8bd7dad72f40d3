import type { UPSELL_SCREEN, UPSELL_SUCCESS_SCREEN } from '../../base/constants/screenNames'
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

/** What else there is for a listing that has just been posted. */
export const upsell: Feature = {
  texts: { en, th }
}
