import { NOTIFICATION_CENTER } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from '../../kit/links/routePatterns'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [NOTIFICATION_CENTER]: undefined
  }
}

export const notifications: Feature = {
  links: {
    pages: { [DeeplinkScreens.Notifications]: () => openURL(NOTIFICATION_CENTER) },
    screens: { [NOTIFICATION_CENTER]: {} }
  }
}
