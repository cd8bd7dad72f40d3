import { late } from '@vimble/foundation/late'
import { MARKET_WATCH } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { MarketAnalyticsDrawerItem } from './MarketAnalyticsDrawerItem'
import { MarketWatchDrawerItem } from './MarketWatchDrawerItem'
import { texts } from './texts'

type WebPagesTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends WebPagesTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    Profile: undefined
    MarketAnalytics: undefined
    [MARKET_WATCH]: undefined
  }
}

/** Pages of Sembrio's site that the side menu opens. */
export const webPages: Feature = {
  texts,
  drawerScreens: {
    Profile: { component: late(async () => (await import('./Profile')).Profile) },
    MarketAnalytics: { component: late(async () => (await import('./MarketAnalytics')).MarketAnalytics) },
    [MARKET_WATCH]: { component: late(async () => (await import('./MarketWatch')).MarketWatch) }
  },
  menuRows: { marketWatch: MarketWatchDrawerItem },
  insights: {
    marketAnalytics: {
      component: MarketAnalyticsDrawerItem,
      isFor: ({ featureToggle }) => featureToggle?.isMarketAnalyticsAppEnabled === true
    }
  }
}
