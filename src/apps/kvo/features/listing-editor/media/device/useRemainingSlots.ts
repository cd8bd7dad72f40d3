import { useGlobalSnackbar } from '../../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { mediaKinds, type UploadedClass } from '../mediaKinds'
import { LIMIT_REACHED_0_UPLOADED_TITLE_MAP, LIMIT_REACHED_TITLE_MAP } from './classTexts'

/** Returns how many items a listing with `there` items can still take, and a function that shows the limit. */
export function useRoom(mediaClass: UploadedClass, there: number) {
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const { limit } = mediaKinds[mediaClass]
  const room = Math.max(0, limit - there)
  const tellLimit = (amount = room) => {
    const texts = there === 0 || amount === 0 ? LIMIT_REACHED_0_UPLOADED_TITLE_MAP : LIMIT_REACHED_TITLE_MAP
    snackbar.show({ message: formatMessage({ id: texts[mediaClass] }, { limit, amount }) })
  }
  return { room, tellLimit }
}
