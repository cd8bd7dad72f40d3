/*
 * Lists the pages about the new prices, which exist in English for market `my`. An empty list from
 * `pagesIn` means that there is nothing to show, and the feature's hint relies on this to stay
 * silent.
 */
import { type Country, type Locale, selectByMarket } from '../../base/constants/build'
import type { DeckPage } from '../../kit/deck/Deck'

/** Onboarding pages, by market and language. */
export const ONBOARDINGS: Record<Country, Partial<Record<Locale, DeckPage[]>>> = {
  sg: {},
  my: {
    en: [
      {
        id: '1',
        foreground: require('./pictures/newPrices.svg'),
        title: 'price-revision.onboarding.title_1',
        description: 'price-revision.onboarding.description_1',
        cta: 'common.skip'
      },
      {
        id: '2',
        foreground: require('./pictures/perListing.svg'),
        title: 'price-revision.onboarding.title_2',
        description: 'price-revision.onboarding.description_2',
        cta: 'common.skip'
      },
      {
        id: '3',
        foreground: require('./pictures/seeBefore.svg'),
        title: 'price-revision.onboarding.title_3',
        description: 'price-revision.onboarding.description_3',
        cta: 'common.get_started'
      }
    ]
  },
  th: {}
}

/**
 * In market `my`, 'en' gives three pages and 'th' gives []. In `sg` and `th` the result is [] for
 * any locale.
 */
export const pagesIn = (locale: Locale): DeckPage[] => selectByMarket(ONBOARDINGS)[locale] ?? []
