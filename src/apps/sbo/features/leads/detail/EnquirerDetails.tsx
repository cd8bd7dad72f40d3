import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { Icon } from '../../../kit/icons/Icon'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { getLeadTitle } from '../../../stores/leads/getLeadTitle'
import type { Lead } from '../../../stores/leads/Lead'

interface RowProps {
  icon: GlyphName
  text: string
  isName?: boolean
}

const Row = ({ icon, text, isName = false }: RowProps) => (
  <View style={styles.row}>
    <Icon iconName={icon} style={styles.icon} />
    <Text selectable role={isName ? 'heading' : undefined} style={[styles.text, isName && styles.name]}>
      {text}
    </Text>
  </View>
)

/** The enquirer's name and contact details. */
export const EnquirerDetails = ({ lead: { enquirer } }: { lead: Lead }) => (
  <View style={styles.rows}>
    <Row icon="profile_outline" text={getLeadTitle(enquirer) ?? translate('lead_without_name')} isName />
    {enquirer?.email ? <Row icon="email" text={enquirer.email} /> : null}
    <Row icon="phone" text={enquirer?.mobile || 'N/A'} />
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { fontSize: 24, color: Colors.badgeGray },
  text: { ...Fonts.weight300_16, flex: 1, minWidth: 0, color: Colors.text },
  name: Fonts.weight700_18
})
