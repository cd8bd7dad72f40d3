import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import type { BarItem, BarItemState } from '../../kit/Feature'
import { Icon } from '../../kit/icons/Icon'
import { logBottomTab } from '../../kit/logBottomTab'
import { useLeadManagement } from '../../stores/leads/useLeadManagement'

export function useLeadsBarItem({ color }: BarItemState): BarItem {
  const { leadCount, refreshLeads } = useLeadManagement()
  const press = () => {
    logBottomTab(AnalyticsString.screen.leads)
    void refreshLeads()
  }
  return {
    icon: <Icon iconName="enquiry" style={{ fontSize: 24, color }} />,
    badge: leadCount.unread ?? undefined,
    onPress: press
  }
}
