import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { NOTIFICATION_CENTER } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import { en } from './texts/en'
import { th } from './texts/th'

type NotificationTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends NotificationTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [NOTIFICATION_CENTER]: undefined
  }
}

const Centre = lazyComponent(async () => (await import('./centre/NotificationCenterScreen')).NotificationCenterScreen)

export const notifications: Feature = {
  texts: { en, th },
  mainScreens: { [NOTIFICATION_CENTER]: { component: Centre, title: 'common.notifications' } },
  links: {
    pages: { [DeeplinkScreens.Notifications]: () => openURL(NOTIFICATION_CENTER) },
    screens: { [NOTIFICATION_CENTER]: {} }
  }
}
