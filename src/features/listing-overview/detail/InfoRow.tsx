import { Text } from '@vimble/packages/listing-overview'
import { StyleSheet, View } from 'react-native'

export const InfoRow = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text typography="label/xs" color="text/active/secondary">
      {label}
    </Text>
    <Text typography="label/s" style={styles.value}>
      {value}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  value: { flex: 1, textAlign: 'right' }
})
