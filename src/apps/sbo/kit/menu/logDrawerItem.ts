import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import type { EventFields } from '../../base/analytics/EventFields'

const { event, eventCategory } = AnalyticsString

/** Logs which row of the side menu was pressed. */
export const logDrawerItem = (fields: Pick<EventFields, 'eventAction' | 'eventSource' | 'eventLabel'>): void =>
  Analytics.logEvent(event.navigation, { eventCategory: eventCategory.navigation, ...fields })
