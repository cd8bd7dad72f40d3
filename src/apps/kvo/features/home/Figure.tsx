import { Surface, Text } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'

interface FigureProps {
  label: string
  /** A dash stands for it until it is known. */
  value?: number
  /** Says more about the number. */
  note?: string
}

export const Figure = ({ label, value, note = '' }: FigureProps) => (
  <Surface backgroundColor="fill/neutral/primary" borderRadius="large" style={styles.tile}>
    <Text typography="caption/s" color="text/active/secondary">
      {label}
    </Text>
    <Text typography="title/s">{value?.toLocaleString('en') ?? '–'}</Text>
    <Text typography="caption/xs" color="text/active/secondary">
      {note}
    </Text>
  </Surface>
)

const styles = StyleSheet.create({ tile: { flex: 1, padding: 16, gap: 2 } })
