import { StyleSheet, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Icon } from '../../kit/icons/Icon'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { careContacts } from './careContacts'

/** Shown to agents without a subscription. */
export const NoInfoView = () => (
  <View style={styles.column}>
    <Icon iconName="noinfo" style={styles.icon} />
    <Text style={styles.text}>{translate('dashboard_details_not_available', careContacts)}</Text>
  </View>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8, paddingVertical: 34 },
  icon: { fontSize: 48, color: Colors.badgeGray },
  text: { ...Fonts.weight500_16, lineHeight: 24, textAlign: 'center', color: Colors.badgeGray }
})
