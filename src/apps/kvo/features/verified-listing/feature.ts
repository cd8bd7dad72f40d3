import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { VERIFIED_LISTING } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { en } from './texts/en'
import { th } from './texts/th'

type VerifiedListingTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends VerifiedListingTexts {}
}

const component = lazyComponent(async () => (await import('./VerifiedListingStack')).VerifiedListingStack)

/** Lets agents send documents to have a listing verified. */
export const verifiedListing: Feature = {
  texts: { en, th },
  modalScreens: {
    [VERIFIED_LISTING]: {
      component,
      title: 'vl.application.header.title',
      options: () => ({ animation: 'slide_from_bottom' })
    }
  },
  pageViews: { [VERIFIED_LISTING]: 'Verified Listing' }
}
