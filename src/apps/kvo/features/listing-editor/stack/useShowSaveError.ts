import { useLocalize } from '../../../base/contexts/useLocalize'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { isSaveErrorText } from '../model/failures'

/** Returns a function that shows why the listing wasn't saved, or a general message if the reason is unknown. */
export function useShowSaveError() {
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  return (reason?: string) => {
    if (isSaveErrorText(reason)) showSnackbar(formatMessage({ id: reason }))
    else if (reason?.includes('Duplicate listing detected')) {
      showSnackbar(formatMessage({ id: 'common.error.duplicate_listing' }))
    } else showSnackbar(reason)
  }
}
