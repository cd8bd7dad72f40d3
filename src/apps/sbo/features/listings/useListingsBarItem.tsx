import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import type { BarItem, BarItemLook } from '../../kit/Feature'
import { Icon } from '../../kit/icons/Icon'
import { logBottomTab } from '../../kit/logBottomTab'

export const useListingsBarItem = ({ color }: BarItemLook): BarItem => ({
  icon: <Icon iconName="listings" style={{ fontSize: 24, color }} />,
  onPress: () => logBottomTab(AnalyticsString.screen.listings)
})
