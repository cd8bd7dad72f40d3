import { LEAD_MANAGEMENT, LISTINGS_NAVIGATOR } from '../../base/navigation/screenNames'
import type { Tab } from '../../kit/Feature'
import { features } from '../features'

const order = ['DashboardNavigator', LISTINGS_NAVIGATOR, 'NotificationsNavigator', LEAD_MANAGEMENT]

const declared: Partial<Record<string, Tab>> = Object.assign({}, ...features.map(({ tabs }) => tabs))

/** The tabs of all features, in display order. */
export const tabs = order.flatMap(name => {
  const tab = declared[name]
  return tab ? { name, ...tab } : []
})
