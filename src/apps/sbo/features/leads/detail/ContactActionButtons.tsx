import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { StyleSheet, View } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import type { Lead } from '../../../stores/leads/Lead'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'
import { contactWays } from './contactWays'

const { callTrack, whatsappTrack, emailTrack } = AnalyticsTracks

const actions = [
  { way: 'call', icon: 'phone', title: 'lead_contact_call', track: callTrack, color: Colors.primaryBrandingColor },
  { way: 'whatsapp', icon: 'whatsapp', title: 'lead_contact_whatsapp', track: whatsappTrack, color: Colors.whatsappBg },
  { way: 'email', icon: 'email', title: 'lead_contact_email', track: emailTrack, color: Colors.primaryBrandingColor }
] as const

/** Buttons to call, message or email the enquirer. */
export function ContactActionButtons({ lead }: { lead: Lead }) {
  const ways = contactWays(lead)
  const { sendEvent } = useLeadManagementAnalytics()
  const onLayout = useFooterLayout()
  const possible = actions.filter(({ way }) => ways[way])
  if (possible.length === 0) return null
  return (
    <View onLayout={onLayout} style={styles.bar}>
      {possible.map(({ way, icon, title, track, color }) => (
        <Button.Outlined
          key={way}
          testID={`lead-details-${way}`}
          iconStart={icon}
          iconStyle={[styles.icon, { color }]}
          title={translate(title)}
          textStyle={[styles.text, { color }]}
          onPress={() => {
            void ways[way]?.()
            track({ leadDetails: lead })
            sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_DETAILS_CTA, { lead_id: lead.id, cta: way })
          }}
          style={[styles.button, { borderColor: color }]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.divider
  },
  // Stack icon and title, because they don't fit side by side on small phones.
  button: { flex: 1, minHeight: 56, flexDirection: 'column', gap: 2, paddingHorizontal: 4 },
  icon: { fontSize: 20 },
  text: Fonts.weight500_14
})
