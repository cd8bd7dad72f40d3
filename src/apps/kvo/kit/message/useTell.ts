import { SnackbarDuration } from '../../base/constants/common'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'

/** What can be read at a glance. */
const SHORT_TEXT = 45

/** Shows a message that the agent can dismiss; without a text, that something went wrong. Long ones stay longer. */
export function useTell() {
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  return (text?: string, duration?: SnackbarDuration) => {
    const message = text || formatMessage({ id: 'common.unexpected_error' })
    snackbar.show({
      message,
      duration: duration ?? (message.length > SHORT_TEXT ? SnackbarDuration.DurationToRead : undefined),
      actionText: formatMessage({ id: 'outage.btn.dismiss' })
    })
  }
}
