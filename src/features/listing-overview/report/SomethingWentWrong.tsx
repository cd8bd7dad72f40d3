import { NoResults } from '@core/result-screens/NoResults'
import { Text } from '@vimble/packages/listing-overview'
import { Button } from '@vimble/packages/listing-overview/Button'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../texts/useLocalize'

/** Error message with a retry button, shown if no listings could be loaded. */
export function SomethingWentWrong({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.column} testID="performance-report-error-state">
      <NoResults style={styles.picture} />
      <Text typography="label/l" role="heading" style={styles.text}>
        {formatMessage({ id: 'error.title' })}
      </Text>
      <Text typography="body/xs" style={styles.text}>
        {formatMessage({ id: 'error.subtitle' })}
      </Text>
      <Button type="primary" onPress={onRetry}>
        <Button.Text>{formatMessage({ id: 'error.retry' })}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 12, padding: 16 },
  picture: { width: '100%', aspectRatio: 41 / 24 },
  text: { textAlign: 'center' }
})
