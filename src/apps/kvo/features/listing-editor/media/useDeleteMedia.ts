import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import type { UploadedClass } from './mediaKinds'

/** Takes a medium off the listing, and says when it could not be taken off. */
export function useDeleteMedia(mediaClass: UploadedClass, isRefetched = false) {
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  return async ({ id }: { id: number }) => {
    if (await editor.mediaDetailScreen.deleteMedia(id, mediaClass, isRefetched)) return
    snackbar.show({
      message: formatMessage({ id: 'common.unexpected_error' }),
      actionText: formatMessage({ id: 'outage.btn.dismiss' })
    })
  }
}
