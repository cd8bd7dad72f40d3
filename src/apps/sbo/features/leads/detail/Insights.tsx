import type { Glyph } from '@vimble/icon/Glyph'
import { BedOutline } from '@vimble/icons/BedOutline'
import { BuildingOutline } from '@vimble/icons/BuildingOutline'
import { CalendarDaysOutline } from '@vimble/icons/CalendarDaysOutline'
import { CallPhoneOutline } from '@vimble/icons/CallPhoneOutline'
import { MoneyHandCoinsOutline } from '@vimble/icons/MoneyHandCoinsOutline'
import { PeopleShadowUserAvatarGroupOutline } from '@vimble/icons/PeopleShadowUserAvatarGroupOutline'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import { Icon } from '@vimble/packages/core'
import { StyleSheet, View } from 'react-native'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { RoleType } from '../../../stores/leads/filterOptions'
import type { Lead } from '../../../stores/leads/Lead'
import { NoInsights } from './NoInsights'

const roles: Partial<Record<string, TextId>> = {
  [RoleType.Agent]: 'lead_role_agent',
  [RoleType.Consumer]: 'lead_role_consumer'
}

interface InsightsProps {
  lead: Lead
  showNoInsightsOverlay: boolean
}

/** Shows insights about the enquirer and the property that they are looking for. */
export function Insights({ lead, showNoInsightsOverlay }: InsightsProps) {
  const { leadRole, searchingSince, recentAgentContacts, preferences } = lead.insights ?? {}
  const { priceDesc, locationDesc, propertyTypeDesc, configurationDesc } = preferences?.[0]?.listing ?? {}
  const role = roles[leadRole ?? '']
  const all: [Glyph, TextId, string | null | undefined][] = [
    [PeopleShadowUserAvatarGroupOutline, 'lead_insight_role', role && translate(role)],
    [CalendarDaysOutline, 'lead_insight_since', DateFormatter.formatDate(searchingSince)],
    [CallPhoneOutline, 'lead_insight_contacts', recentAgentContacts?.toString()],
    [MoneyHandCoinsOutline, 'lead_insight_budget', priceDesc],
    [PinLocationOutline, 'lead_insight_location', locationDesc],
    [BuildingOutline, 'lead_insight_property_type', propertyTypeDesc],
    [BedOutline, 'lead_insight_configuration', configurationDesc]
  ]
  const known = all.filter(([, , text]) => text)
  if (showNoInsightsOverlay || known.length === 0) return <NoInsights />
  return known.map(([icon, title, text]) => (
    <View key={title} style={styles.row}>
      <Icon icon={icon} color="icon/inactive/primary" />
      <View style={styles.texts}>
        <Text style={styles.title}>{translate(title)}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  ))
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { ...Fonts.weight300_12, color: Colors.text02 },
  text: { ...Fonts.weight500_14, lineHeight: 20, color: Colors.text }
})
