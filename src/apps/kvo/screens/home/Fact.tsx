import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'

interface FactProps {
  icon: Glyph
  label: string
  value: string
}

export const Fact = ({ icon, label, value }: FactProps) => (
  <View style={styles.row}>
    <Icon icon={icon} width={24} height={24} />
    <Text typography="body/s" style={styles.label}>
      {label}
    </Text>
    <Text typography="label/m">{value}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  label: { flex: 1 }
})
