import { StyleSheet, View } from 'react-native'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

export const AttributeContainer = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...Fonts.weight300_16, color: Colors.text02 },
  value: { ...Fonts.weight500_16, flexShrink: 1, textAlign: 'right', color: Colors.text }
})
