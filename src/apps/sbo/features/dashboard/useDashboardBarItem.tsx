import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import type { BarItem, BarItemState } from '../../kit/Feature'
import { Icon } from '../../kit/icons/Icon'
import { logBottomTab } from '../../kit/logBottomTab'

export const useDashboardBarItem = ({ color }: BarItemState): BarItem => ({
  icon: <Icon iconName="dashboard" style={{ fontSize: 24, color }} />,
  onPress: () => logBottomTab(AnalyticsString.screen.dashboard)
})
