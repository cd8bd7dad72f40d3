import { LoadingIndicator } from '@core/result-screens/LoadingIndicator'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { loadingAtom } from './loadingAtoms'

/** Blocks all touches and the back button during a request. */
export function LoadingContainer() {
  const { isLoading, message } = useAtomValue(loadingAtom)
  if (!isLoading) return null
  return (
    <ModalWindow animationType="none">
      <View style={styles.overlay} testID="loading-overlay" aria-live="polite">
        <LoadingIndicator message={message} />
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' }
})
