import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

export const NoInsights = () => (
  <View style={styles.block}>
    <Text style={styles.title}>{translate('lead_management_no_insights')}</Text>
    <Text style={styles.text}>{translate('lead_management_no_insights_subtitle')}</Text>
  </View>
)

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 4, padding: 24, borderRadius: 8, backgroundColor: Colors.background01 },
  title: { ...Fonts.weight700_16, textAlign: 'center', color: Colors.text },
  text: { ...Fonts.weight300_14, lineHeight: 20, textAlign: 'center', color: Colors.text02 }
})
