import { MARKET_WATCH } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { MarketAnalytics } from './MarketAnalytics'
import { MarketAnalyticsDrawerItem } from './MarketAnalyticsDrawerItem'
import { MarketWatch } from './MarketWatch'
import { MarketWatchDrawerItem } from './MarketWatchDrawerItem'
import { Profile } from './Profile'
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

/** Web pages in the side menu. Not loaded lazily, so that the logout button on the profile page is always available. */
export const webPages: Feature = {
  texts,
  drawerScreens: {
    Profile: { component: Profile },
    MarketAnalytics: { component: MarketAnalytics },
    [MARKET_WATCH]: { component: MarketWatch }
  },
  links: { Profile: 'profile', [MARKET_WATCH]: { path: 'pro/market-watch', alias: ['pro/market-watch/*'] } },
  menuRows: { marketWatch: MarketWatchDrawerItem },
  insights: {
    marketAnalytics: {
      component: MarketAnalyticsDrawerItem,
      isFor: ({ featureToggle }) => featureToggle?.isMarketAnalyticsAppEnabled === true
    }
  }
}
