import { Spinner, Text } from '@vimble/packages/listing-overview'
import { Button } from '@vimble/packages/listing-overview/Button'
import { StyleSheet, View } from 'react-native'
import type { Pages } from './state/pages'
import { useLocalize } from './texts/useLocalize'

interface PagesFootProps {
  status: Pages<unknown>['status']
  onRetry: () => void
}

/** Shows at the end of a list that the next page is loading, or that it couldn't be loaded. */
export function PagesFoot({ status, onRetry }: PagesFootProps) {
  const { formatMessage } = useLocalize()
  if (status === 'success') return null
  return (
    <View style={styles.foot}>
      {status === 'loading' ? (
        <Spinner size="small" />
      ) : (
        <>
          <Text typography="body/s" role="alert">
            {formatMessage({ id: 'error.title' })}
          </Text>
          <Button small type="secondary" onPress={onRetry}>
            <Button.Text>{formatMessage({ id: 'error.retry' })}</Button.Text>
          </Button>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ foot: { alignItems: 'center', gap: 8, padding: 16 } })
