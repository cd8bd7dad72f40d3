import { useLocalize } from '../../../base/contexts/useLocalize'
import { useTell } from '../../../kit/message/useTell'
import { isSaveFault } from '../model/failures'

/** Says why something of the listing was not saved; without a reason, that something went wrong. */
export function useTellFailure() {
  const { formatMessage } = useLocalize()
  const tell = useTell()
  return (reason?: string) => {
    if (isSaveFault(reason)) tell(formatMessage({ id: reason }))
    else if (reason?.includes('Duplicate listing detected')) {
      tell(formatMessage({ id: 'common.error.duplicate_listing' }))
    } else tell(reason)
  }
}
