import { useLocalize } from '../../../base/contexts/useLocalize'
import { useTell } from '../../../kit/message/useTell'
import { useStore } from '../../../stores/StoreProvider'
import { SaveFault } from '../model/failures'
import type { UploadedClass } from './mediaKinds'

/** Takes a medium off the listing, and says when it could not be taken off. */
export function useDeleteMedia(mediaClass: UploadedClass, isRefetched = false) {
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const tell = useTell()
  return async ({ id }: { id: number }) => {
    const isDeleted = await editor.mediaDetailScreen.deleteMedia(id, mediaClass, isRefetched)
    if (!isDeleted) tell(isDeleted === undefined ? formatMessage({ id: SaveFault.Unknown }) : undefined)
  }
}
