import { ConnectionError, HTTPError, TimeoutError } from '@core/network/errors'
import { NoResults } from '@core/result-screens/NoResults'
import { Surface, Text } from '@vimble/packages/insights'
import { Button } from '@vimble/packages/insights/Button'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTexts } from '../texts/useTexts'
import { HeaderLeft } from './HeaderLeft'

interface UnifiedLPIErrorViewProps {
  exception: unknown
  onRetry: () => void
}

function variantOf(exception: unknown) {
  if (exception instanceof ConnectionError || exception instanceof TimeoutError) return 'offline'
  return exception instanceof HTTPError && exception.response.status === 404 ? 'listing_not_found' : 'generic'
}

/** Error screen with a retry button. Stays visible during a retry. */
export function UnifiedLPIErrorView({ exception, onRetry }: UnifiedLPIErrorViewProps) {
  const t = useTexts()
  const variant = variantOf(exception)
  // The error that was shown when the agent last pressed "retry".
  const [retriedException, setRetriedException] = useState<unknown>()
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen} testID={`lpi-error-${variant}`}>
      <HeaderLeft />
      <SafeAreaView style={styles.content}>
        <NoResults style={styles.picture} />
        <Text typography="title/s" role="heading" style={styles.text}>
          {t(`unifiedLPI.error.${variant}.title`)}
        </Text>
        <Text typography="body/s" color="text/active/secondary" style={styles.text}>
          {t(`unifiedLPI.error.${variant}.body`)}
        </Text>
        {variant !== 'listing_not_found' && (
          <Button
            type="primary"
            loading={retriedException === exception}
            style={styles.button}
            onPress={() => {
              setRetriedException(exception)
              onRetry()
            }}
          >
            <Button.Text>{t('unifiedLPI.error.retry')}</Button.Text>
          </Button>
        )}
      </SafeAreaView>
    </Surface>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  picture: { width: '100%' },
  text: { textAlign: 'center' },
  button: { marginTop: 12, alignSelf: 'stretch' }
})
