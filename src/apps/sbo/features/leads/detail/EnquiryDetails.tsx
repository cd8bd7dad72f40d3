import { StyleSheet } from 'react-native'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Lead } from '../../../stores/leads/Lead'
import { LeadSourcesMap } from '../LeadSourcesMap'
import { ListingCard } from './ListingCard'
import { IntentType, LeadType } from './leadCodes'
import { Section } from './Section'

const intents: Partial<Record<string, TextId>> = {
  [IntentType.Buy]: 'lead_intent_buy',
  [IntentType.Sale]: 'lead_intent_sale'
}

/** Shows what the enquiry is about, and how and when the enquirer got in touch. */
export function EnquiryDetails({ lead }: { lead: Lead }) {
  const { type, intentType, sources, updatedDate, listingDetail } = lead
  const intent = intents[intentType ?? '']
  const about = [type === LeadType.AgentProfile && translate('lead_about_profile'), intent && translate(intent)]
  const ways = sources?.map(source => LeadSourcesMap[source] ?? source).join(', ')
  return (
    <Section title={translate('lead_enquiry')}>
      <Text style={styles.text}>
        {[ways, DateFormatter.dateWith12HourTimeFormat(updatedDate)].filter(Boolean).join(' • ')}
      </Text>
      {about.some(Boolean) ? <Text style={styles.text}>{about.filter(Boolean).join(' • ')}</Text> : null}
      {listingDetail ? <ListingCard lead={lead} listing={listingDetail} /> : null}
    </Section>
  )
}

const styles = StyleSheet.create({ text: { ...Fonts.weight300_16, lineHeight: 22, color: Colors.text } })
