import { StyleSheet } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Lead } from '../../../stores/leads/Lead'
import { QualityType } from '../QualityBadge'
import { Insights } from './Insights'
import { Section } from './Section'

export function LeadInsights({ lead }: { lead: Lead }) {
  const title = translate('lead_management_lead_insights')
  const message = translate('lead_management_lead_insights_info_alert')
  return (
    <Section title={title} info={{ title, message, testID: 'lm-lead-insights-info-button' }}>
      <Insights lead={lead} showNoInsightsOverlay={lead.insights?.qualityType === QualityType.New} />
      <Text style={styles.text}>
        <Text style={styles.bold}>{translate('lead_management_insights_disclaimer_text')}</Text>
        {translate('lead_management_insights_disclaimer')}
      </Text>
    </Section>
  )
}

const styles = StyleSheet.create({
  text: { ...Fonts.weight300_12, lineHeight: 18, color: Colors.text02 },
  bold: Fonts.weight700_12
})
