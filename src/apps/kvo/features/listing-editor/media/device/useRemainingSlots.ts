import { useGlobalSnackbar } from '../../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { mediaKinds, type UploadedClass } from '../mediaKinds'
import { LIMIT_REACHED_0_UPLOADED_TITLE_MAP, LIMIT_REACHED_TITLE_MAP } from './classTexts'

/**
 * Returns how many more items a listing with `currentCount` items can take, and a function that shows a message about
 * the limit.
 */
export function useRemainingSlots(mediaClass: UploadedClass, currentCount: number) {
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const { limit } = mediaKinds[mediaClass]
  const remaining = Math.max(0, limit - currentCount)
  const showLimitReached = (amount = remaining) => {
    const texts = currentCount === 0 || amount === 0 ? LIMIT_REACHED_0_UPLOADED_TITLE_MAP : LIMIT_REACHED_TITLE_MAP
    snackbar.show({ message: formatMessage({ id: texts[mediaClass] }, { limit, amount }) })
  }
  return { remaining, showLimitReached }
}
