/*
 * Shows a centred message and a retry button, and leaves loading, and replacing this view
 * afterwards, to the caller.
 */
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'

interface LoadFailureProps {
  /**
   * Also the prefix for the button's id: "offers" gives "offers-retry".
   */
  testID: string
  /**
   * Id of a localized text, not the text itself. It is looked up here, so the message follows the
   * current language.
   */
  text: TextId
  onRetry: () => void
}

/** Shown instead of a part of the screen that couldn't be loaded. */
export function LoadFailure({ testID, text, onRetry }: LoadFailureProps) {
  const { formatMessage } = useLocalize()
  return (
    <View role="alert" testID={testID} style={{ alignItems: 'center', gap: 12, padding: 16 }}>
      <Text typography="body/s" style={{ textAlign: 'center' }}>
        {formatMessage({ id: text })}
      </Text>
      <Button small type="secondary" testID={`${testID}-retry`} onPress={onRetry}>
        <Button.Text>{formatMessage({ id: 'common.retry' })}</Button.Text>
      </Button>
    </View>
  )
}
