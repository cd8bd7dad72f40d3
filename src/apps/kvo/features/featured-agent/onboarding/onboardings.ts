import { type Country, type Locale, selectByMarket } from '../../../base/constants/build'
import type { TextId } from '../../../base/texts/Texts'
import type { DeckPage } from '../../../kit/deck/Deck'

interface Intro {
  id: string
  isIntroPage: true
  foreground: number
  title: TextId
  leftCta: TextId
  rightCta: TextId
}

type Page = Intro | (DeckPage & { isIntroPage?: false })

/** First page of the onboarding, the same in all markets. */
const introPage: Intro = {
  id: '1',
  isIntroPage: true,
  foreground: require('./pictures/fa-onboarding-sg-1.svg'),
  title: 'featured_agent.onboarding.title_1',
  leftCta: 'featured_agent.onboarding.left_cta_1',
  rightCta: 'featured_agent.onboarding.right_cta_1'
}

const pagesWith = (pictures: readonly number[]): Page[] => [
  introPage,
  ...pictures.map((foreground, index): DeckPage => {
    const id = `${index + 2}` as '2' | '3' | '4' | '5' | '6'
    const isLast = index === pictures.length - 1
    return {
      id,
      foreground,
      title: `featured_agent.onboarding.title_${id}`,
      description: `featured_agent.onboarding.description_${id}`,
      cta: isLast ? 'common.done' : 'common.skip',
      link: isLast ? 'featured_agent.onboarding.prime_credits_header_title' : undefined
    }
  })
]

const ONBOARDINGS: Record<Country, Partial<Record<Locale, Page[]>>> = {
  sg: {
    en: pagesWith([
      require('./pictures/fa-onboarding-sg-2.svg'),
      require('./pictures/fa-onboarding-sg-3.svg'),
      require('./pictures/fa-onboarding-sg-4.svg'),
      require('./pictures/fa-onboarding-sg-5.svg'),
      require('./pictures/fa-onboarding-sg-6.svg')
    ])
  },
  my: {
    en: pagesWith([
      require('./pictures/fa-onboarding-my-2.svg'),
      require('./pictures/fa-onboarding-my-3.svg'),
      require('./pictures/fa-onboarding-my-4.svg'),
      require('./pictures/fa-onboarding-my-5.svg'),
      require('./pictures/fa-onboarding-my-6.svg')
    ])
  },
  th: {}
}

export function pagesIn(locale: Locale) {
  const pages = selectByMarket(ONBOARDINGS)[locale] ?? []
  return {
    intro: pages.find(page => page.isIntroPage === true),
    others: pages.filter(page => page.isIntroPage !== true)
  }
}
