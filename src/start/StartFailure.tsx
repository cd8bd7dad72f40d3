import { failureReason } from '@core/result-screens/failureReason'
import { ResultFailure } from '@core/result-screens/ResultFailure'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

interface StartFailureProps {
  exception: unknown
  retry: () => void
}

/** Shown instead of the app when a step of its start has failed. */
export const StartFailure = ({ exception, retry }: StartFailureProps) => (
  <SafeAreaView style={styles.screen}>
    <ResultFailure exception={exception} reason={failureReason(exception)} retry={retry} />
  </SafeAreaView>
)

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } })
