/*
 * Holds the content of the promo carousel. Promo makes a page and a dot for each entry, in this
 * order, so a card is added or removed here alone.
 */
import { serviceAddress } from '@platform/build/settings'
import type { TextId } from '../../../base/texts/Texts'

export interface PromoModule {
  /**
   * Serves as React key and as part of the button's view id, so it must be unique.
   */
  id: number
  /**
   * A number despite its name, because require returns an asset's id in React Native.
   */
  thumbnailUrl: number
  title: TextId
  description: TextId
  link: string
  linkText: TextId
}

/** Cards of the hub's carousel. */
export const PROMO_MODULES: readonly PromoModule[] = [
  {
    id: 1,
    thumbnailUrl: require('./pictures/promoGuide.svg'),
    title: 'lexmire.promo_1_title',
    description: 'lexmire.promo_1_description',
    link: serviceAddress('help-centre/get-started-with-lexmire', { market: 'sg' }),
    linkText: 'lexmire.promo_1_link'
  },
  {
    id: 2,
    thumbnailUrl: require('./pictures/promoOwners.svg'),
    title: 'lexmire.promo_2_title',
    description: 'lexmire.promo_2_description',
    link: serviceAddress('help-centre/find-owners-with-scoutvale', { market: 'sg' }),
    linkText: 'lexmire.promo_2_link'
  }
]
