import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet } from 'react-native'

export function TransactionSummary({ totalTransactions, title }: { totalTransactions: number; title: string }) {
  const { spacing } = useVimble()
  return (
    <Surface
      testID="transaction-summary-container"
      backgroundColor="fill/neutral/primary"
      borderRadius="medium"
      style={[styles.row, { padding: spacing('x4'), gap: spacing('x3') }]}
    >
      <Text typography="title/xs" testID="transaction-summary-count">
        {totalTransactions}
      </Text>
      <Text typography="body/xs" testID="transaction-summary-text" style={styles.texts}>
        {title}
      </Text>
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1 }
})
