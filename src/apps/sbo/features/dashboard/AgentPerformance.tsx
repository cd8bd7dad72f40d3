import { StyleSheet, View } from 'react-native'
import { NO_VALUE } from '../../base/listing-labels/get'
import { translate } from '../../base/texts/translate'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { formatDate } from '../subscription/offers'
import type { PerformanceOverview } from './dashboardQuery'
import { SectionTitle } from './SectionTitle'
import { StatTiles } from './StatTiles'

/** Shows the total performance of the agent's listings. */
export function AgentPerformance({ agentPerformance }: { agentPerformance?: PerformanceOverview | null }) {
  const { totalListings, totalImpressions, totalPageViews, totalEnquiries, dateFrom, dateTo } = agentPerformance ?? {}
  return (
    <View style={styles.section}>
      <SectionTitle>{translate('dashboard_agents_performance')}</SectionTitle>
      <Text style={styles.period}>{`(${formatDate(dateFrom)} - ${formatDate(dateTo)})`}</Text>
      <StatTiles
        items={[
          {
            iconName: 'listings',
            label: 'dashboard_listings',
            value: totalListings || NO_VALUE,
            noBorder: false
          },
          {
            iconName: 'impression',
            label: 'dashboard_impressions',
            value: totalImpressions || NO_VALUE,
            noBorder: true
          },
          { iconName: 'views', label: 'dashboard_pageviews', value: totalPageViews || NO_VALUE, noBorder: false },
          { iconName: 'enquiry', label: 'dashboard_enquiries', value: totalEnquiries || NO_VALUE, noBorder: true }
        ]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 4 },
  period: { ...Fonts.weight300_14, color: Colors.text02 }
})
