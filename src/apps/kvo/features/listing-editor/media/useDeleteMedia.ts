import { useTell } from '../../../kit/message/useTell'
import { useStore } from '../../../stores/StoreProvider'
import type { UploadedClass } from './mediaKinds'

/** Takes a medium off the listing, and says when it could not be taken off. */
export function useDeleteMedia(mediaClass: UploadedClass, isRefetched = false) {
  const { editListing: editor } = useStore()
  const tell = useTell()
  return async ({ id }: { id: number }) => {
    if (await editor.mediaDetailScreen.deleteMedia(id, mediaClass, isRefetched)) return
    tell()
  }
}
