import { MARKET_WATCH_LIST_SCREEN, MARKET_WATCH_NOTIFICATIONS } from '../../base/constants/screenNames'
import { NotificationTypeEnum } from '../../base/constants/watchlists'
import type { Feature } from '../../kit/Feature'
import { type LinkParameters, listed } from '../../kit/links/LinkParameters'
import { openURL } from '../../kit/links/openURL'
import { first } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [MARKET_WATCH_LIST_SCREEN]: undefined
    [MARKET_WATCH_NOTIFICATIONS]:
      | { watchlistId?: string; filters?: { type: string[] }; isDeeplink?: boolean }
      | undefined
  }
}

const notificationTypes: string[] = Object.values(NotificationTypeEnum)

export const mapWatchlistNotificationsFilters = ({ type }: LinkParameters) => ({
  type: listed(type).filter(each => notificationTypes.includes(each))
})

export const marketWatch: Feature = {
  links: {
    pages: {
      [DeeplinkScreens.MarketWatch]: parameters => {
        const { watchlistId } = parameters
        const filters = mapWatchlistNotificationsFilters(parameters)
        if (watchlistId) openURL(MARKET_WATCH_NOTIFICATIONS, { watchlistId, filters, isDeeplink: true })
        else openURL(MARKET_WATCH_LIST_SCREEN)
      }
    },
    screens: {
      [MARKET_WATCH_LIST_SCREEN]: {},
      [MARKET_WATCH_NOTIFICATIONS]: { params: ({ watchlistId }) => ({ watchlistId: first(watchlistId) }) }
    }
  }
}
