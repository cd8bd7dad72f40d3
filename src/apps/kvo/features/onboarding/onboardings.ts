/*
 * Defines the pages of the first onboarding as data, by market and then by language, in the order
 * of the list. A page holds its pictures and the message ids of its title, description and button,
 * so the wording is changed in the text tables and not here. Each market must have an entry, but a
 * language may be left out, so code that reads the table has to handle undefined. In the lists
 * with pages, the last button is 'common.get_started' and those before it are 'common.next'; keep
 * this when pages are added or moved.
 */
import type { Country, Locale } from '../../base/constants/build'
import type { DeckPage } from '../../kit/deck/Deck'

/**
 * Both languages of market `th` point to this one array, so a change here shows in both.
 */
const thai: DeckPage[] = [
  {
    id: '1',
    foreground: require('./pictures/foregroundListings.svg'),
    bgOnboarding: require('./pictures/bgOnboarding1.svg'),
    title: 'onboarding.title_1',
    description: 'onboarding.description_1',
    cta: 'common.next'
  },
  {
    id: '2',
    foreground: require('./pictures/foregroundLeads.svg'),
    bgOnboarding: require('./pictures/bgOnboarding2.svg'),
    title: 'onboarding.title_2',
    description: 'onboarding.description_2',
    cta: 'common.next'
  },
  {
    id: '3',
    foreground: require('./pictures/foregroundInsights.svg'),
    bgOnboarding: require('./pictures/bgOnboarding3.svg'),
    title: 'onboarding.title_3',
    description: 'onboarding.description_3',
    cta: 'common.get_started'
  }
]

/** Onboarding pages, by market and language. */
export const ONBOARDINGS: Record<Country, Partial<Record<Locale, DeckPage[]>>> = {
  sg: { en: [] },
  my: {
    en: [
      {
        id: '1',
        foreground: require('./pictures/foregroundListings.svg'),
        bgOnboarding: require('./pictures/bgOnboarding1.svg'),
        title: 'onboarding.my.title_1',
        description: 'onboarding.my.description_1',
        cta: 'common.next'
      },
      {
        id: '2',
        foreground: require('./pictures/foregroundLeads.svg'),
        bgOnboarding: require('./pictures/bgOnboarding2.svg'),
        title: 'onboarding.my.title_2',
        description: 'onboarding.my.description_2',
        cta: 'common.next'
      },
      {
        id: '3',
        foreground: require('./pictures/foregroundInsights.svg'),
        bgOnboarding: require('./pictures/bgOnboarding3.svg'),
        title: 'onboarding.my.title_3',
        description: 'onboarding.my.description_3',
        cta: 'common.next'
      },
      {
        id: '4',
        foreground: require('./pictures/foregroundProfile.svg'),
        bgOnboarding: require('./pictures/bgOnboarding4.svg'),
        title: 'onboarding.my.title_4',
        description: 'onboarding.my.description_4',
        cta: 'common.get_started'
      }
    ]
  },
  th: { th: thai, en: thai }
}
