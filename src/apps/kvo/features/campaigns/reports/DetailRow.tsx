import { Text } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface DetailRowProps {
  name: string
  value: ReactNode
}

/** A labelled value in a report. */
export const DetailRow = ({ name, value }: DetailRowProps) => (
  <View style={styles.row}>
    <Text typography="body/s" color="text/active/secondary" style={styles.name}>
      {name}
    </Text>
    {typeof value === 'string' ? <Text typography="label/s">{value}</Text> : value}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  name: { flex: 1 }
})
