/*
 * Registers notifications as a feature: a tab with its own navigator and badge, the settings page
 * as a drawer screen, a link path for the list, and a provider.
 */
import { NOTIFICATION_SETTINGS } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { Notification } from './Notification'
import { NotificationsNavigator } from './NotificationsNavigator'
import { NotificationsProvider } from './NotificationsProvider'
import { texts } from './texts'
import { useNotificationsBarItem } from './useNotificationsBarItem'

type NotificationsTexts = typeof texts
/**
 * Merges the keys of this feature into the shared Texts interface; a key removed from texts.ts
 * disappears from the type as well.
 */
declare module '../../base/texts/Texts' {
  interface Texts extends NotificationsTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    NotificationsNavigator: undefined
    Notifications: undefined
  }
}

/** Notifications from Sembrio to its agents. */
export const notifications: Feature = {
  texts,
  tabs: {
    NotificationsNavigator: {
      component: NotificationsNavigator,
      screens: ['Notifications'],
      label: 'notifications',
      testId: 'notification-tab',
      useBarItem: useNotificationsBarItem
    }
  },
  drawerScreens: { [NOTIFICATION_SETTINGS]: { component: Notification } },
  links: { Notifications: 'notifications' },
  Provider: NotificationsProvider
}
