import type { Result } from '@core/results/Result'
import { Spinner, Text } from '@vimble/packages/shared-features'
import { Button } from '@vimble/packages/shared-features/Button'
import { useSetAtom } from 'jotai'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { retryAtom } from './state/salesAtoms'
import { type TextKey, useTexts } from './texts/useTexts'

interface ResultRowsProps<T> {
  result: Result<T>
  isEmpty: (data: T) => boolean
  /** Text shown if there are no rows. */
  none: TextKey
  children: (data: T) => ReactNode
}

/** Shows a result, or else a spinner, an error with a retry button, or the text for no rows. */
export function ResultRows<T>({ result, isEmpty, none, children }: ResultRowsProps<T>) {
  const t = useTexts()
  const retry = useSetAtom(retryAtom)
  if (result.status === 'loading') return <Spinner testID="quarlo-loading" style={styles.message} />
  if (result.status === 'failure') {
    return (
      <View style={styles.message}>
        <Text typography="body/s" role="alert">
          {t('error.title')}
        </Text>
        <Button small type="secondary" testID="quarlo-retry" onPress={retry}>
          <Button.Text>{t('error.retry')}</Button.Text>
        </Button>
      </View>
    )
  }
  if (!isEmpty(result.data)) return children(result.data)
  return (
    <View style={styles.message}>
      <Text typography="body/s" style={styles.text}>
        {t(none)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', alignSelf: 'center', gap: 12, padding: 32 },
  text: { textAlign: 'center' }
})
