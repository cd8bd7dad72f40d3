import type { SnackbarDuration } from '../../base/constants/common'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'

/** Returns a function that shows a snackbar. The default message says that something went wrong. */
export function useShowSnackbar() {
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  return (message?: string, duration?: SnackbarDuration) =>
    snackbar.show({
      message: message || formatMessage({ id: 'common.unexpected_error' }),
      duration,
      actionText: formatMessage({ id: 'outage.btn.dismiss' })
    })
}
