import { useLocalize } from '../../../base/contexts/useLocalize'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { isSaveFault } from '../model/failures'

/** Shows why the listing wasn't saved, or a general error without a reason. */
export function useTellFailure() {
  const { formatMessage } = useLocalize()
  const tell = useShowSnackbar()
  return (reason?: string) => {
    if (isSaveFault(reason)) tell(formatMessage({ id: reason }))
    else if (reason?.includes('Duplicate listing detected')) {
      tell(formatMessage({ id: 'common.error.duplicate_listing' }))
    } else tell(reason)
  }
}
