import { COUNTRY, Countries, SupportedLocales } from '../../../base/constants/build'
import type { TextId } from '../../../base/texts/Texts'
import type { DeckPage } from '../../../kit/deck/Deck'

const page = (id: 1 | 2 | 3, foreground: number, cta: TextId): DeckPage => ({
  id: String(id),
  foreground,
  title: `promote_listing.onboarding.title_${id}`,
  description: `promote_listing.onboarding.description_${id}`,
  cta
})

/** Onboarding pages for promoted listings, by market and language. */
export const ONBOARDINGS: Partial<Record<string, Partial<Record<string, DeckPage[]>>>> = {
  [Countries.Sg]: {
    [SupportedLocales.En]: [
      page(1, require('../pictures/promote-sg-intro.svg'), 'common.skip'),
      page(2, require('../pictures/promote-sg-step-1.svg'), 'common.skip'),
      page(3, require('../pictures/promote-sg-step-2.svg'), 'common.done')
    ]
  }
}

export const introductionIn = (locale: string): DeckPage[] | undefined => ONBOARDINGS[COUNTRY]?.[locale]
