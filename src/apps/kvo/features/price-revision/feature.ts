/*
 * Registers the price onboarding: its texts, a modal screen and a hint with the condition for
 * showing that screen. The screen adds the current locale to the stored list when it opens, and
 * `isDue` reads the same list, so the hint is no longer due in that language.
 */
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { PRICE_REVISION_ONBOARDING } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { pagesIn } from './onboardings'
import { en } from './texts/en'
import { th } from './texts/th'

type RevisionTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends RevisionTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [PRICE_REVISION_ONBOARDING]: undefined
  }
}

/**
 * The import runs inside the callback, so registering the feature doesn't load the screen's
 * module.
 */
const component = lazyComponent(
  async () => (await import('./PriceRevisionOnboardingScreen')).PriceRevisionOnboardingScreen
)

export const priceRevision: Feature = {
  texts: { en, th },
  modalScreens: {
    [PRICE_REVISION_ONBOARDING]: {
      component,
      title: 'price-revision.onboarding.title_1',
      options: () => ({ animation: 'slide_from_bottom' })
    }
  },
  hints: [
    {
      screen: PRICE_REVISION_ONBOARDING,
      // Don't show the onboarding to agents without listings, because they don't know the old prices.
      isDue: ({ appState: { locale, hasPriceRevisionOnBoardScreenShown: shown }, dashboard: { widgets } }) =>
        pagesIn(locale).length > 0 &&
        !shown.includes(locale) &&
        Object.values(widgets).some(({ layoutType }) => layoutType === 'listingCount')
    }
  ]
}
