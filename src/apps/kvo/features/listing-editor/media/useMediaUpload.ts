import { useTell } from '../../../kit/message/useTell'
import { useStore } from '../../../stores/StoreProvider'
import { useUpdateMediaAfterUpload } from '../stack/useUpdateMediaAfterUpload'
import type { UploadedClass } from './mediaKinds'
import type { PickedFiles } from './QueueEntry'
import { useMediaAnalytics } from './useMediaAnalytics'

/** Sends picked files, and says when one could not be sent. */
export function useMediaUpload(mediaClass: UploadedClass, isConverted = false) {
  const { editListing: editor, netinfo } = useStore()
  const tell = useTell()
  const { updateMediaAfterUpload } = useUpdateMediaAfterUpload()
  const { startUpload } = useMediaAnalytics(mediaClass)

  return (files: PickedFiles) => {
    if (files.size === 0) return
    const events = startUpload()
    void editor.mediaDetailScreen.uploadMedia(files, {
      mediaClass,
      isConverted,
      onSuccess: (fetched, mediaId, file) => {
        events.sendUploadSuccessFulEvent()
        updateMediaAfterUpload(fetched, file, mediaClass, mediaId)
      },
      onFailure: ({ size }) => {
        events.sendUploadFailureEvent(size)
        // Without a network, another message offers to send it again.
        if (netinfo.isSnackbarVisible) return
        tell()
      }
    })
  }
}
