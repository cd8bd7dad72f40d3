import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { AD_PRODUCT } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { getProductDisplayedNameId, mapAdProduct } from '../../stores/ad-products/mapAdProduct'
import type { ActionPlace } from '../../stores/credits/originOf'
import type { Listing } from '../../stores/listings/Listing'
import { adProductStyles } from './styles'
import { en } from './texts/en'
import { th } from './texts/th'

type AdProductTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends AdProductTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `place`: where the agent has started the booking. Defaults to the Listings tab. */
    [AD_PRODUCT]: { listing: Listing; productType: string; place?: ActionPlace }
  }
}

const AdProduct = lazyComponent(async () => (await import('./AdProductScreen')).AdProductScreen)

/** Booking of an ad product for a listing. */
export const adProducts: Feature = {
  texts: { en, th },
  themeSections: adProductStyles,
  mainScreens: {
    [AD_PRODUCT]: {
      component: AdProduct,
      options: ({ route, formatMessage }) =>
        mainHeaderOptions(formatMessage({ id: getProductDisplayedNameId(mapAdProduct(route.params?.productType)) }))
    }
  },
  pageViews: { [AD_PRODUCT]: 'Ad Product' }
}
