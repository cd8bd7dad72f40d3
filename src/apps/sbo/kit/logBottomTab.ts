import { Analytics } from '../base/analytics/Analytics'
import { AnalyticsString } from '../base/analytics/AnalyticsString'

const { event, eventCategory, eventAction, eventSource } = AnalyticsString

export const logBottomTab = (eventLabel: string): void =>
  Analytics.logEvent(event.navigation, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.menu,
    eventSource: eventSource.bottomNavigation,
    eventLabel
  })
