import { hasMouse } from '@platform/device/hasMouse'
import { ScrollView, StyleSheet } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { type FilterGroup, LeadQuality, LeadType, RoleType, toggleOption } from '../../../stores/leads/filterOptions'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'

interface QuickFilterProps {
  testID: string
  title: TextId
  isOn: boolean
  onPress: () => void
}

const QuickFilter = ({ testID, title, isOn, onPress }: QuickFilterProps) => (
  <Button.Outlined
    testID={testID}
    role="switch"
    aria-checked={isOn}
    title={translate(title)}
    textStyle={[styles.text, isOn && styles.textOn]}
    onPress={onPress}
    style={[styles.chip, isOn && styles.on]}
  />
)

/** Buttons above the inbox for the most common filters. */
export function OldInboxAndToggle() {
  const { filterState, setFilterState } = useLeadManagement()
  const { sendEvent } = useLeadManagementAnalytics()

  const optionFilter = (testID: string, title: TextId, group: FilterGroup, value: string) => (
    <QuickFilter
      testID={testID}
      title={title}
      isOn={filterState[group].some(option => option.value === value && option.checked)}
      onPress={() => setFilterState(now => toggleOption(now, group, value))}
    />
  )
  const toggleUnread = () => {
    const unread = !filterState.unread
    setFilterState(now => ({ ...now, unread }))
    AnalyticsTracks.clickUnreadToggleTrack(unread)
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_FILTER_SEARCH, { status: unread ? 'Unread' : 'All' })
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={hasMouse()} contentContainerStyle={styles.row}>
      {optionFilter('hot-leads-quick-filter-button', 'leads_hot', 'leadQuality', LeadQuality.Hot)}
      <QuickFilter
        testID="unread-leads-quick-filter-button"
        title="leads_unread_toggle"
        isOn={filterState.unread}
        onPress={toggleUnread}
      />
      {optionFilter('non-agent-leads-quick-filter-button', 'leads_non_agent', 'role', RoleType.Consumer)}
      {optionFilter('active-listing-leads-quick-filter-button', 'leads_active_listing', 'leadType', LeadType.Active)}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  chip: { minHeight: 36, borderRadius: 18, borderColor: Colors.borderColor },
  on: { borderColor: Colors.accent05, backgroundColor: Colors.accent05 },
  text: { ...Fonts.weight500_14, color: Colors.text },
  textOn: { color: Colors.white }
})
