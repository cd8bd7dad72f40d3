/*
 * Tells the agent that loading failed and offers a button to try again. It does no loading itself:
 * a press only calls onRefresh, so the parent decides what is fetched and when this view goes
 * away.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'

/** Shown instead of the hub while Lexmire can't be reached. */
export function ErrorView({ onRefresh }: { onRefresh: () => void }) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  // The alert role lets screen readers announce the message when the view appears, without the
  // agent having to find it.
  return (
    <View
      {...injectViewId('lexmire-error-view')}
      role="alert"
      style={[styles.view, { gap: spacing('x4'), padding: spacing('x4') }]}
    >
      <Text style={styles.text}>{formatMessage({ id: 'lexmire.error' })}</Text>
      <Button {...injectViewId('lexmire-refresh')} onPress={onRefresh}>
        <Button.Text>{formatMessage({ id: 'lexmire.refresh' })}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { alignItems: 'center' },
  text: { textAlign: 'center' }
})
