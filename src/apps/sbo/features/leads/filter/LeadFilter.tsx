import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { ActionButtonsFooter } from '../../../kit/ActionButtonsFooter'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { FILTER_INITIAL_STATE, type FilterGroup } from '../../../stores/leads/filterOptions'
import { checkedValues, filterParamsOf } from '../../../stores/leads/filterParams'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { getFilterAnalyticsPayload } from '../getFilterAnalyticsPayload'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'
import { CheckBoxComponent } from './CheckBoxComponent'
import { CheckBoxGroup } from './CheckBoxGroup'
import { useCheckboxWidth } from './useCheckboxWidth'

const groups = ['leadQuality', 'leadType', 'role', 'source'] as const satisfies FilterGroup[]

const titles = {
  leadQuality: 'leads_filter_lead_quality',
  leadType: 'leads_filter_lead_type',
  role: 'leads_filter_role',
  source: 'leads_filter_source'
} as const

/** Filters for the inbox. They apply once the agent confirms them. */
export function LeadFilter() {
  const navigation = useNavigation<ScreenNavigation>()
  const { filterState, setFilterState, clearFiltersContext, filterParams, searchPreferences, searchText } =
    useLeadManagement()
  const { sendEvent } = useLeadManagementAnalytics()
  const [filters, setFilters] = useState(filterState)
  const widthSize = useCheckboxWidth()
  const isEmpty = !filters.unread && groups.every(group => checkedValues(filters[group]).length === 0)

  const apply = () => {
    setFilterState(filters)
    AnalyticsTracks.onClickFilterTrack({ searchPreferences, filterParams: filterParamsOf(filters) })
    sendEvent(
      LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_FILTER_SEARCH,
      getFilterAnalyticsPayload(filters, searchPreferences, searchText)
    )
    navigation.goBack()
  }
  // Apply the cleared filters at once: an agent who goes back now expects to see all leads.
  const clear = () => {
    AnalyticsTracks.removeLeadFilterTrack({ searchPreferences, filterParams })
    setFilters(FILTER_INITIAL_STATE)
    clearFiltersContext()
  }
  return (
    <RootView enforcedBottomInset>
      <Header navigation={navigation} title={translate('leads_filter')} testId="lead-filter" />
      <ScrollView contentContainerStyle={styles.content}>
        {groups.map(group => (
          <View key={group} style={styles.section}>
            <Text role="heading" style={styles.title}>
              {translate(titles[group])}
            </Text>
            <CheckBoxGroup
              aria-label={translate(titles[group])}
              options={filters[group]}
              onChangeValue={({ updatedOptions }) => setFilters(now => ({ ...now, [group]: updatedOptions }))}
              widthSize={widthSize}
            />
          </View>
        ))}
        <CheckBoxComponent
          testId="unread"
          label={translate('leads_filter_unread')}
          checked={filters.unread}
          onChangeValue={() => setFilters(now => ({ ...now, unread: !now.unread }))}
          style={styles.unread}
        />
      </ScrollView>
      <ActionButtonsFooter
        firstButtonTitle={translate('leads_filter_clear')}
        firstButtonOnPress={clear}
        firstButtonDisabled={isEmpty}
        secondButtonTitle={translate('leads_filter_show')}
        secondButtonOnPress={apply}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingVertical: 8 },
  section: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: Colors.divider },
  title: { ...Fonts.weight500_16, marginBottom: 4, color: Colors.text },
  unread: { minHeight: 44, marginVertical: 12 }
})
