import type { Country, Locale } from '../../../base/constants/build'
import type { DeckPage } from '../../../kit/deck/Deck'

const pages: DeckPage[] = [
  {
    id: '1',
    foreground: require('./pictures/agentRatingReview.svg'),
    title: 'agent_rating_review.onboarding.title_1',
    description: 'agent_rating_review.onboarding.desc_1',
    cta: 'common.skip'
  },
  {
    id: '2',
    foreground: require('./pictures/readReviews.svg'),
    title: 'agent_rating_review.onboarding.title_2',
    description: 'agent_rating_review.onboarding.desc_2',
    cta: 'common.skip'
  },
  {
    id: '3',
    foreground: require('./pictures/appealReview.svg'),
    title: 'agent_rating_review.onboarding.title_3',
    description: 'agent_rating_review.onboarding.desc_3',
    cta: 'common.done'
  }
]

/** Onboarding pages, by market and language. */
export const ONBOARDINGS: Record<Country, Partial<Record<Locale, DeckPage[]>>> = {
  sg: { en: pages },
  my: { en: pages },
  th: { th: pages, en: pages }
}
