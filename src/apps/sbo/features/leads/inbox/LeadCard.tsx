import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { getLeadTitle } from '../../../stores/leads/getLeadTitle'
import type { Lead } from '../../../stores/leads/Lead'
import { contactWays } from '../detail/contactWays'
import { LeadType } from '../detail/leadCodes'
import { LeadSourcesMap } from '../LeadSourcesMap'
import { QualityBadge } from '../QualityBadge'

const { isDateSameOrAfter, timeIn12HourFormat, formattedDDMMM } = DateFormatter

/** Returns the subject of the lead. Empty if the listing was deleted. */
const subjectOf = ({ type, listingDetail }: Lead) =>
  type === LeadType.AgentProfile
    ? translate('lead_about_profile')
    : [listingDetail?.formattedTitle, listingDetail?.channel?.text].filter(Boolean).join(' • ')

/** Returns the time for leads from today, and the date for older leads. */
const timeOf = ({ updatedDate }: Lead) =>
  isDateSameOrAfter(updatedDate, new Date()) ? timeIn12HourFormat(updatedDate) : formattedDDMMM(updatedDate)

interface LeadCardProps {
  lead: Lead
  onPress: (lead: Lead) => void
  onCall: (lead: Lead) => void
}

/** A row with the enquirer, the subject and a call button. */
export const LeadCard = memo(({ lead, onPress, onCall }: LeadCardProps) => {
  const { enquirer, sources, insights, isRead } = lead
  const name = getLeadTitle(enquirer) ?? translate('lead_without_name')
  const mobile = enquirer?.mobile
  const subject = subjectOf(lead)
  const ways = sources?.map(source => LeadSourcesMap[source] ?? source).join(', ')
  const call = async () => {
    AnalyticsTracks.callTrack({ leadDetails: lead })
    if (await contactWays(lead).call?.()) onCall(lead)
  }
  return (
    <View style={styles.row}>
      <Touchable testID={`lead-card-${lead.id}`} activeOpacity={0.6} onPress={() => onPress(lead)} style={styles.card}>
        <View style={styles.line}>
          {isRead ? null : <View role="img" aria-label={translate('lead_unread')} style={styles.dot} />}
          <Text numberOfLines={1} style={[styles.name, !isRead && styles.unread]}>
            {name}
          </Text>
          <QualityBadge quality={insights?.qualityType} />
        </View>
        {subject ? (
          <Text numberOfLines={2} style={styles.listing}>
            {subject}
          </Text>
        ) : null}
        <Text numberOfLines={1} style={styles.time}>
          {[ways, timeOf(lead)].filter(Boolean).join(' • ')}
        </Text>
      </Touchable>
      {mobile ? (
        <Button
          testID={`lead-call-${lead.id}`}
          aria-label={translate('lead_call', { name })}
          iconStart="phone"
          iconStyle={styles.phone}
          onPress={() => void call()}
          style={styles.call}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: Colors.divider },
  card: { flex: 1, minWidth: 0, gap: 4, paddingVertical: 12, paddingLeft: 16, paddingRight: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.primaryBrandingColor },
  name: { ...Fonts.weight300_16, flexShrink: 1, color: Colors.text },
  unread: Fonts.weight700_16,
  listing: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 },
  time: { ...Fonts.weight300_12, color: Colors.labelDescription },
  call: { width: 48, height: 48, marginRight: 8, borderRadius: 24, paddingHorizontal: 0 },
  phone: { fontSize: 24, color: Colors.primaryBrandingColor }
})
